/*
 * Declares Play and Stop, each of which only calls Unbuilt.Tell.
 */
namespace Game;

public partial class FxRoot
{
    public void Play() => Unbuilt.Tell();

    public void Stop() => Unbuilt.Tell();
}
