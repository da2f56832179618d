namespace Game;

/// <summary>A picture from the web, and how far it is.</summary>
public sealed class WebTexture
{
    public enum LoadState
    {
        None = 0,
        Loading = 1,
        Loaded = 2,
        Error = 3,
    }

    /// <summary>No page shows a picture over the whole screen. Where a processor draws, what is larger than seen only takes its memory.</summary>
    private static int LeastWidth => DrawQuality.Index == 0 ? Screen.Width * 3 / 4 : int.MaxValue;

    public LoadState state { get; private set; }

    /// <summary>Whose picture this is, or will be.</summary>
    public string url { get; private set; } = "";

    public Texture? texture { get; private set; }

    public bool IsLoaded => state == LoadState.Loaded;

    public bool IsLoading => state == LoadState.Loading;

    public bool IsEmptyTexture => state is LoadState.None or LoadState.Error;

    public void Load(string image_url) => Fetch(image_url).LeaveRunning();

    private async Task Fetch(string image_url)
    {
        state = LoadState.Loading;
        url = image_url;
        try
        {
            using var request = WebRequest.Get(image_url).Send();
            await request;
            var image = request.Outcome == WebOutcome.Success ? await request.ReadImage(LeastWidth) : null;
            if (image) texture = image;
            state = image ? LoadState.Loaded : LoadState.Error;
        }
        catch (Exception error) when (error is UriFormatException or ArgumentException or InvalidOperationException)
        {
            state = LoadState.Error;
        }
    }
}
