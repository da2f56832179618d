using Engine;
using Engine.Backend.Raylib;

using var window = new RaylibWindow("Gallery", 1280, 720);
using var host = new Host(new HostSettings { Window = window });
for (var i = 0; i < 60 && !window.CloseRequested; i++)
{
    host.Tick();
    window.Present();
}
return 0;
