namespace Engine;

/// <summary>What surrounds a template while it is built: other assets, and somebody who hears of mistakes.</summary>
public interface ITemplateSource
{
    /// <summary>Another asset, or null when there is none; the source tells so itself.</summary>
    T? Load<T>(string path, int line) where T : class;

    void Report(int line, string message);
}
