/*
 * Starts the service over content with a malformed shop table and checks over HTTP that client
 * info is still answered while the server list stays empty.
 */
namespace Service.Tests;

public sealed class DamagedContentTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public async Task Over_a_damaged_table_clients_are_answered_but_no_game_is_offered()
    {
        var tables = Directory.CreateDirectory(Path.Combine(_data, "content/scripttable/english")).FullName;
        File.WriteAllBytes(Path.Combine(tables, "shop.bytes"), [16, 1, 2, 3]);
        using var service = new ServiceProcess(_data, "--content", Path.Combine(_data, "content"));
        using var web = new HttpClient { BaseAddress = new Uri(service.ClientInfoUrl) };
        Assert.Contains("region_list_url", await web.GetStringAsync(service.ClientInfoUrl));
        // The leading slash replaces the path of the base address and keeps its host and port.
        Assert.Contains("\"server_list\":[]", await web.GetStringAsync("/service/servers"));
    }
}
