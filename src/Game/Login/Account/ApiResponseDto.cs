/*
 * Unwraps a web answer: Read parses the bytes and LoadJson sorts the members by their lower-case
 * names. The payload stays raw in result, for the caller to turn into a record.
 */
using System.Net;
using System.Text.Json;

namespace Game;

/// <summary>The envelope of every answer of the game's web services. Its members' names are read in any case.</summary>
public sealed class ApiResponseDto
{
    /// <summary>
    /// Keeps this error value when an answer brings no usable status, so silence does not pass for
    /// success.
    /// </summary>
    public HttpStatusCode statusCode { get; private set; } = HttpStatusCode.InternalServerError;

    /// <summary>
    /// Its ValueKind is Undefined until a result was read, so test that first.
    /// </summary>
    public JsonElement result { get; private set; }

    public string? Message { get; private set; }

    /// <summary>Null for a body that is no JSON.</summary>
    public static ApiResponseDto? Read(byte[] body)
    {
        if (JsonFields.Parse(body) is not { } json) return null;
        LoadJson(json, out var answer);
        return answer;
    }

    public static bool LoadJson(JsonElement data, out ApiResponseDto answer)
    {
        answer = new ApiResponseDto();
        // Data that is no object has no members and leaves the defaults. Of repeated members the
        // last usable one wins.
        foreach (var member in data.Members())
        {
            switch (member.Name.ToLowerInvariant())
            {
                case "statuscode": answer.statusCode = ReadStatus(member.Value) ?? answer.statusCode; break;
                case "result": answer.result = member.Value; break;
                case "message" when member.Value.ValueKind == JsonValueKind.String: answer.Message = member.Value.GetString(); break;
            }
        }
        return true;
    }

    /// <summary>
    /// The number 200 and the texts "200" and "ok" all give OK. Other text gives 0, and other kinds
    /// give null, which keeps the earlier value.
    /// </summary>
    private static HttpStatusCode? ReadStatus(JsonElement status) => status.ValueKind switch
    {
        JsonValueKind.Number when status.TryGetInt32(out var number) => (HttpStatusCode)number,
        JsonValueKind.String when Enum.TryParse<HttpStatusCode>(status.GetString(), ignoreCase: true, out var named) => named,
        JsonValueKind.String => 0,
        _ => null,
    };
}
