namespace Engine;

/// <summary>
/// The built-in store: typed loads by the path below the content folder, without ending and without regard to case
/// ("UI/Widgets/Label"). What is missing answers null. An asset is read once and shared.
/// </summary>
public static class Assets
{
    /// <summary>What is held at the moment, for developers who look for memory.</summary>
    public static IEnumerable<EngineObject> Loaded => Host.Current.Store.Loaded;

    public static T? Load<T>(string path) where T : class => Host.Current.Store.Load<T>(path);

    /// <summary>Completes in a later frame, with null when the asset is missing.</summary>
    public static AsyncOperation<T> LoadAsync<T>(string path) where T : class => Host.Current.Store.LoadAsync<T>(path);

    /// <summary>False when bundles cover something in use with what this program cannot read: a newer one has made them.</summary>
    public static bool CanReadCover() => Host.Current.Store.CanReadCover();

    /// <summary>
    /// Frees the assets that nothing refers to any more; asked for again, they are read anew. Takes a moment: for loading screens.
    /// </summary>
    public static AsyncOperation FreeUnused()
    {
        var operation = new AsyncOperation();
        Host.Current.MainThread.Post(_ =>
        {
            Host.Current.Store.FreeUnused();
            Host.Current.Tidy();
            operation.Complete(null);
        }, null);
        return operation;
    }
}
