namespace Game;

/// <summary>Brings pictures from the web and keeps those that were last asked for.</summary>
public static class WebTextureLoader
{
    private const int MillisecondsBetweenLooks = 100;

    /// <summary>More than one page shows. Each takes several megabytes.</summary>
    private const int MostKept = 8;

    /// <summary>The one last asked for stands at the end.</summary>
    private static readonly OrderedDictionary<string, WebTexture> cacheBannerImageDict = [];

    /// <summary>
    /// Calls back when the picture is there or cannot be had, unless whoever asked is gone by then. Who has asked for another one
    /// meanwhile compares <see cref="WebTexture.url"/> with that.
    /// </summary>
    public static void LoadImage(string url, Action<WebTexture>? onImageLoadedCallback) => Bring(url, onImageLoadedCallback).LeaveRunning();

    private static async Task Bring(string url, Action<WebTexture>? onImageLoadedCallback)
    {
        if (!cacheBannerImageDict.Remove(url, out var image)) image = new WebTexture();
        cacheBannerImageDict.Add(url, image);
        // Whoever shows it still has it.
        if (cacheBannerImageDict.Count > MostKept) cacheBannerImageDict.RemoveAt(0);
        if (image.IsEmptyTexture) image.Load(url);
        while (image.IsLoading) await Task.Delay(MillisecondsBetweenLooks);
        onImageLoadedCallback.SafeDispatch(image);
    }

    /// <summary>True for nothing and for what was destroyed.</summary>
    public static bool IsNull(object? target) => target.IsNullBehaviour();

    /// <summary>Forgets all pictures.</summary>
    public static void Reset() => cacheBannerImageDict.Clear();
}
