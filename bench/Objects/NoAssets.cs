/*
 * Finds no asset for any path, and turns whatever is reported into an exception that ends the run.
 */
using Engine;

namespace Bench.Objects;

internal sealed class NoAssets : ITemplateSource
{
    public T? Load<T>(string path, int line) where T : class => null;

    public void Report(int line, string message) => throw new InvalidOperationException($"{line}: {message}");
}
