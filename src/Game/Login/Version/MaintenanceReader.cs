using System.Collections;
using System.Text;
using UIExtension;

namespace Game;

/// <summary>Reads the notice that tells players about a maintenance.</summary>
public sealed class MaintenanceReader(string _maintenenceUrl)
{
    /// <summary>What players read who are kept out without a reason of their own.</summary>
    internal const int ServiceIsDown = 1101;

    public bool IsOK { get; private set; }

    /// <summary>Without a notice it only says that there is a maintenance: an empty message would tell the player nothing.</summary>
    public string Message { get; private set; } = "";

    public IEnumerator Get()
    {
        using var request = WebRequest.Get(_maintenenceUrl).Send(Global.NetworkDevice.Setting.RepeatTimeout);
        yield return request;
        var body = request.Outcome == WebOutcome.Success ? request.Bytes.AsSpan() : [];
        var mark = Encoding.UTF8.Preamble;
        Message = Encoding.UTF8.GetString(body.Length > mark.Length && body.StartsWith(mark) ? body[mark.Length..] : body);
        if (string.IsNullOrWhiteSpace(Message)) Message = TextExtension.GetLgoinMessageText(ServiceIsDown);
        IsOK = true;
    }
}
