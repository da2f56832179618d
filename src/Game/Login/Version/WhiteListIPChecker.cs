/*
 * Asks the check address once and turns its answer into one of two results: details of the address
 * when the status is OK, or an exception that holds the text for the player. Check is a routine,
 * so nothing may be read before it has ended.
 */
using System.Collections;
using UIExtension;

namespace Game;

/// <summary>Asks whether players from this network address are let in.</summary>
public sealed class WhiteListIPChecker(string _checkUrl, string _maintenenceUrl)
{
    /// <summary>
    /// True once Check has run through, also after a refusal; Exception tells whether players are
    /// let in.
    /// </summary>
    public bool IsOK { get; private set; }

    /// <summary>Why not; null when they are.</summary>
    public ServerMaintenanceException? Exception { get; private set; }

    public CheckIPResponseDto? CheckIPResponseDto { get; private set; }

    public IEnumerator Check()
    {
        using var request = WebRequest.Get(_checkUrl).Send(Global.NetworkDevice.Setting.RepeatTimeout);
        yield return request;
        var answer = ApiResponseDto.Read(request.Bytes) ?? new ApiResponseDto();
        switch (answer.statusCode)
        {
            case System.Net.HttpStatusCode.OK:
                CheckIPResponseDto = new CheckIPResponseDto(answer.result);
                break;
            case System.Net.HttpStatusCode.Unauthorized:
                // The client's own text goes first; the service's message serves only when the
                // lookup returns false.
                Exception = new ServerMaintenanceException(TextExtension.GetLgoinMessageText(MaintenanceReader.ServiceIsDown, out var text) ? text : answer.Message ?? "");
                break;
            default:
                var notice = new MaintenanceReader(_maintenenceUrl);
                yield return notice.Get();
                Exception = new ServerMaintenanceException(notice.Message);
                break;
        }
        IsOK = true;
    }
}
