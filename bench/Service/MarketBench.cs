/*
 * Fills a market with 100,000 offers and times two kinds of query by one player: a page of offers
 * for one item, and a summary over all tradeable equipment. Run loads the tables into this
 * process, fills the data directory, and only then starts the service on it. Search sends its
 * queries one at a time, so the delays show single requests and not a crowd.
 */
using System.Diagnostics;
using System.Globalization;
using Service;
using Service.Tests;
using Service.Tests.Trade;
using Shared;
using TBL.ItemTable;
using ZozivuVIR;

namespace Bench;

/// <summary>Searches among 100,000 offers.</summary>
[Bench("market")]
public static class MarketBench
{
    private const int Offers = 100_000, Searches = 1500, Town = 1001;

    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    public static void Run(Report report)
    {
        var data = Directory.CreateTempSubdirectory("market-bench").FullName;
        // Search picks its items from Item.Array_ in this process, which the tables must have
        // filled.
        GameTables.Load(s_content, "English");
        DispatchLoop.Run(() => CrowdedMarket.Fill(data, Offers));
        using (var service = new ServiceProcess(data, "--content", s_content, "--now", "2026-12-28T10:00:00Z")) DispatchLoop.Run(() => Search(service, report));
        Directory.Delete(data, recursive: true);
    }

    private static async Task Search(ServiceProcess service, Report report)
    {
        using var player = await TestClient.Play(service, "searcher");
        await player.Enter(Town);
        // Must yield at least ten items, because the even searches use the indexes 0 to 9.
        ItemId[] all = [.. Item.Array_.Where(static item => item is { Tradeable: true, ItemGroupType: eItemGroupType.Equipment }).Select(static item => (ItemId)item.ID)];
        var (pages, sums) = (new List<double>(), new List<double>());
        for (var i = 0; i < Searches; i++)
        {
            var begun = Stopwatch.GetTimestamp();
            // Even searches return to the same ten items, odd ones walk through the list: search
            // 24 takes item 24 / 2 % 10 = 2, search 25 takes item 25 if there are that many. The
            // number after the item runs through 0, 20 and 40.
            var found = (await player.Field.GetTradeEquipmentItemsFromItemIDs([all[i % 2 == 0 ? i / 2 % 10 : i % all.Length]], i % 3 * 20, 20, 0, 2, 0, 20, 0, 3)).outEquipmentItems.Count;
            pages.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
            // An empty answer would make the figures look better than they are.
            if (found == 0) throw new InvalidOperationException("Nothing was found.");
            begun = Stopwatch.GetTimestamp();
            await player.Field.GetTradeSummaryEquipmentItemsFromItemIDs(all, 0, 2, 0, 20, 0, 3);
            sums.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
            await Task.Delay(20);
        }
        foreach (var (name, delays) in new[] { ("a page of offers", pages), ("how many there are of everything", sums) })
        {
            delays.Sort();
            report.Line(string.Create(CultureInfo.InvariantCulture, $"among {Offers} offers, {name}: {delays[delays.Count / 2]:F1} ms, 99 of 100 within {delays[delays.Count * 99 / 100]:F1} ms (promised: 50 ms)"));
        }
    }
}
