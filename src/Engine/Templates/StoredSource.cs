namespace Engine;

/// <summary>Loads what a template refers to from the store, and logs mistakes with the template's path and line.</summary>
internal sealed class StoredSource(string path) : ITemplateSource
{
    public T? Load<T>(string asset, int line) where T : class
    {
        var loaded = Assets.Load<T>(asset);
        if (loaded is not null) return loaded;
        Report(line, $"There is no {typeof(T).Name} {asset}.");
        // A picture that says so is better than a white rectangle.
        return typeof(T) == typeof(Sprite) ? Assets.Load<T>("UI_New/Atlas/AT_Common:icon_no_image") : null;
    }

    public void Report(int line, string message) => Log.Error($"{path}({line}): {message}");
}
