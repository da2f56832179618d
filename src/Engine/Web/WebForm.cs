/*
 * Gathers the parts in one multipart Content, in the order of the Add calls, which WebRequest.Post
 * takes as its body.
 */
namespace Engine;

/// <summary>Fields and files that are posted together.</summary>
public sealed class WebForm
{
    internal MultipartFormDataContent Content { get; } = [];

    public void Add(string name, string value) => Content.Add(new StringContent(value), name);

    public void Add(string name, byte[] file, string fileName) => Content.Add(new ByteArrayContent(file), name, fileName);
}
