using System.Collections;
using System.Text;

namespace Game;

/// <summary>Reads the notice that tells players about a maintenance.</summary>
public sealed class MaintenanceReader(string _maintenenceUrl)
{
    public bool IsOK { get; private set; }

    /// <summary>Empty when the notice cannot be had.</summary>
    public string Message { get; private set; } = "";

    public IEnumerator Get()
    {
        using var request = WebRequest.Get(_maintenenceUrl).Send();
        yield return request;
        var body = request.Bytes.AsSpan();
        var mark = Encoding.UTF8.Preamble;
        Message = Encoding.UTF8.GetString(body.Length > mark.Length && body.StartsWith(mark) ? body[mark.Length..] : body);
        IsOK = true;
    }
}
