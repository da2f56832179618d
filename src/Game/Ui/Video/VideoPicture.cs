using Engine.UI;

namespace Game;

/// <summary>The texture between a video player and the picture of a screen that shows the film.</summary>
internal static class VideoPicture
{
    /// <summary>Has the player draw into a new texture of so many pixels, which the picture shows.</summary>
    public static RenderTexture Connect(VideoPlayer? player, RawImage? image, int width, int height, VideoFit fit)
    {
        var texture = new RenderTexture(width, height) { Name = "Video" };
        if (player)
        {
            player.Target = texture;
            player.Fit = fit;
        }
        if (image) image.Texture = texture;
        return texture;
    }

    /// <summary>Takes the texture from both and frees it.</summary>
    public static void Release(ref RenderTexture? texture, VideoPlayer? player, RawImage? image)
    {
        if (player) player.Target = null;
        if (image) image.Texture = null;
        EngineObject.DestroyNow(texture);
        texture = null;
    }

    /// <summary>What films are played at, 0 to 1.</summary>
    public static float MusicVolume => Global.SoundManager is { } sound ? sound.BgmVolume * 0.01f : 1;
}
