using System.Text.Json;

namespace Game;

/// <summary>Reads the versions that a service knows.</summary>
public static class ClientInfoList
{
    private const string Name = "client_info_list";

    /// <summary>The list stands in an envelope with a good status, or in the document itself. It ends at what is no version.</summary>
    public static bool LoadJson(JsonElement data, out List<ClientInfo> list)
    {
        list = [];
        ApiResponseDto.LoadJson(data, out var envelope);
        var holder = envelope is { statusCode: System.Net.HttpStatusCode.OK, result.ValueKind: not JsonValueKind.Undefined } ? envelope.result : data;
        if (holder.Member(Name) is not { ValueKind: JsonValueKind.Array } versions) return true;
        foreach (var version in versions.EnumerateArray())
        {
            if (version.ValueKind == JsonValueKind.Null) continue;
            if (version.ValueKind != JsonValueKind.Object) break;
            if (version.EnumerateObject().Any()) list.Add(new ClientInfo(version));
        }
        return true;
    }
}
