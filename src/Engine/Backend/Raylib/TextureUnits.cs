using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>Binds textures, and leaves out what is bound already.</summary>
internal sealed class TextureUnits
{
    private readonly uint[] _bound = new uint[8];

    public void Bind(int unit, Texture texture)
    {
        // Loading a picture takes away what the active unit has.
        if (!RaylibTexture.HasLatest(texture))
        {
            _bound[unit] = 0;
            Rlgl.ActiveTextureSlot(unit);
        }
        var id = RaylibTexture.Of(texture).Id;
        if (_bound[unit] == id) return;
        _bound[unit] = id;
        Rlgl.ActiveTextureSlot(unit);
        Rlgl.EnableTexture(id);
    }

    /// <summary>Forgets what is bound, after others may have bound textures.</summary>
    public void Reset() => Array.Clear(_bound);
}
