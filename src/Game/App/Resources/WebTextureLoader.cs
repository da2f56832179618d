namespace Game;

/// <summary>Brings pictures from the web, each once, and keeps them.</summary>
public static class WebTextureLoader
{
    private const int MillisecondsBetweenLooks = 100;

    private static readonly Dictionary<string, WebTexture> cacheBannerImageDict = [];

    /// <summary>
    /// Calls back when the picture is there or cannot be had, unless whoever asked is gone by then. Who has asked for another one
    /// meanwhile compares <see cref="WebTexture.url"/> with that.
    /// </summary>
    public static void LoadImage(string url, Action<WebTexture>? onImageLoadedCallback) => Bring(url, onImageLoadedCallback).LeaveRunning();

    private static async Task Bring(string url, Action<WebTexture>? onImageLoadedCallback)
    {
        if (!cacheBannerImageDict.TryGetValue(url, out var image)) cacheBannerImageDict.Add(url, image = new WebTexture());
        if (image.IsEmptyTexture) image.Load(url);
        while (image.IsLoading) await Task.Delay(MillisecondsBetweenLooks);
        onImageLoadedCallback.SafeDispatch(image);
    }

    /// <summary>True for nothing and for what was destroyed.</summary>
    public static bool IsNull(object? target) => target.IsNullBehaviour();

    /// <summary>Forgets all pictures.</summary>
    public static void Reset() => cacheBannerImageDict.Clear();
}
