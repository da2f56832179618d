/*
 * Starts the service with Korean as its language, reads the list of client versions from its
 * client info address, and fetches the gazette and each version's two linked pages to see that
 * their language follows the reader.
 */
using System.Text.Json.Nodes;

namespace Service.Tests;

/// <summary>What players read in a browser, or before they have the tables.</summary>
public sealed class PageTests : IDisposable
{
    private static readonly HttpClient s_web = new();

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public async Task Everybody_reads_in_his_own_language_whatever_the_service_speaks()
    {
        using var service = new ServiceProcess(_data, "--content", Path.Combine(AppContext.BaseDirectory, "../../../content"), "--language", "Korean", "--web-only");
        var versions = JsonNode.Parse(await s_web.GetStringAsync(service.ClientInfoUrl))!["result"]!["client_info_list"]!.AsArray();
        // The order counts: the loop pairs index 0, whose language is empty, with English pages
        // and index 1 with Korean ones.
        Assert.Equal(["", "Korean"], versions.Select(version => version!["language"]!.ToString()));
        foreach (var (index, isKorean) in new[] { false, true }.Index())
        {
            var gazette = new Uri(new Uri(service.ClientInfoUrl), "/events/gazette?language=" + (isKorean ? "Korean" : "English")).ToString();
            foreach (var page in new[] { gazette, versions[index]!["terms_url"]!.ToString(), versions[index]!["privacy_policy_url"]!.ToString() })
            {
                var text = await s_web.GetStringAsync(page);
                Assert.True(text.Length > 300);
                // One Hangul syllable makes a page Korean, so a single one left in an English page
                // fails it.
                Assert.Equal(isKorean, text.Any(static letter => letter is >= '가' and <= '힣'));
            }
        }
    }
}
