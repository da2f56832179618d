/*
 * Lends render textures and takes them back, so that passes need not create new ones each frame.
 * Borrow takes a match off the free list, and Return puts it back with the current frame number.
 * FreeUnused destroys what has lain there too long.
 */
namespace Engine;

/// <summary>Render textures for a moment, kept for the next frame; those that nobody asks for any more are freed.</summary>
internal sealed class RenderTexturePool
{
    private const int KeptFrames = 120;

    private readonly List<(RenderTexture Texture, long Frame)> _free = [];

    public RenderTexture Borrow(int width, int height, RenderTextureKind kind)
    {
        for (var i = _free.Count - 1; i >= 0; i--)
        {
            var texture = _free[i].Texture;
            if (texture.Width != width || texture.Height != height || texture.Kind != kind) continue;
            _free.RemoveAt(i);
            return texture;
        }
        return new RenderTexture(width, height, kind) { Name = "Borrowed" };
    }

    public void Return(RenderTexture texture) => _free.Add((texture, Clock.FrameNumber));

    public void FreeUnused()
    {
        for (var i = _free.Count - 1; i >= 0; i--)
        {
            // Returned in frame 100, a texture stays through frame 219 and goes in frame 220.
            if (Clock.FrameNumber - _free[i].Frame < KeptFrames) continue;
            EngineObject.DestroyNow(_free[i].Texture);
            _free.RemoveAt(i);
        }
    }
}
