/*
 * Takes one player through the wallet: connecting it, turning bronze into tokens and tokens back
 * into goods. Each exchange is asked for, ripens while the service's clock moves on, and is then
 * completed by further requests in a fixed order. In the end the service is stopped and each file
 * it left is searched for the password.
 */
using DB.game;
using Service.Tests.Forge;
using static eMWalletTokenExchangeArrayIndexType;

namespace Service.Tests.Wallet;

/// <summary>The exchange office with the shipped rows.</summary>
public sealed class WalletTests : IDisposable
{
    /// <summary>
    /// Its first word is what the search at the end looks for, so the two must be changed together.
    /// </summary>
    private const string Secret = "opensesame-7421";
    private const int Bronze = 330006, Amber = 1, MoreBronze = 2;

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Goods_become_tokens_and_goods_again_and_nobody_writes_the_password_down() => DispatchLoop.Run(async () =>
    {
        // The service has to end before the files are read, so that what it writes while stopping
        // is searched too.
        using (var service = Smith.Start(_data))
        {
            using var one = await Smith.Begin(service);
            await one.Get(Bronze, 30);
            Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletKlipInfo()).ret__);
            Assert.Equal(eSERVER_ERROR.MWALLET_KLIP_INFO_FAILURE_1_1, (await one.Field.MWalletExchangeToToken(LowerItem, 1)).ret__);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletKlipConnection("wick", Secret)).ret__);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletExchangeToToken(LowerItem, 3)).ret__);
            // Three exchanges take ten bronze each, at the request and not at its completion.
            Assert.Equal(0, one.Count(Bronze));
            var given = Assert.Single(one.Records.mwallet_exchange_to_token);
            // Refused until the status is 2, which takes some seconds of the service's clock.
            Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletExchangeToTokenCompletedCheck(given.uid)).ret__);
            await service.Advance(TimeSpan.FromSeconds(6));
            await Until.True(() => one.Records.mwallet_exchange_to_token[0].status == 2);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletExchangeToTokenCompletedCheck(given.uid)).ret__);
            Assert.Empty(one.Records.mwallet_exchange_to_token);
            // Three tokens, written with eighteen decimals.
            Assert.Equal("3000000000000000000", (await one.Field.MWalletKlipInfo()).balance);

            Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletExchangeToCost("", Amber, 1)).ret__);
            // Four are more than the three tokens he has.
            Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletExchangeToCost(Secret, MoreBronze, 4)).ret__);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletExchangeToCost(Secret, Amber, 1)).ret__);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletExchangeToCost(Secret, MoreBronze, 2)).ret__);
            // 1 + 2 tokens are spent at once, before the goods arrive.
            Assert.Equal("0000000000000000000", (await one.Field.MWalletKlipInfo()).balance);
            await service.Advance(TimeSpan.FromSeconds(6));
            await Until.True(() => one.Records.mwallet_exchange_to_cost.TrueForAll(static exchange => exchange.status == 2));
            // The uids are copied first, as completing takes the exchanges out of the list.
            foreach (var uid in one.Records.mwallet_exchange_to_cost.ConvertAll(static exchange => exchange.uid))
            {
                // The check must come before the completion; without it there are no goods.
                Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletExchangeToCostCompleted(uid)).ret__);
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletExchangeToCostCompletedCheck(uid)).ret__);
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletExchangeToCostCompleted(uid)).ret__);
            }
            Assert.Empty(one.Records.mwallet_exchange_to_cost);
            // Two exchanges gave 8 bronze each, the one for Amber 90 YellowCash.
            Assert.Equal((16, 90), (one.Count(Bronze), one.Records.GetCostType(eCostType.YellowCash)));
            // Ten a day, of which three are used.
            await one.Get(Bronze, 80);
            // 80 bronze would pay for eight, but 3 + 8 = 11 is over the day's ten.
            Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await one.Field.MWalletExchangeToToken(LowerItem, 8)).ret__);
            await one.AssertMirrored();
        }
        // Compares raw bytes, so the word is found in binary files as well, if it stands there as
        // plain UTF-8.
        var kept = Directory.EnumerateFiles(_data, "*", SearchOption.AllDirectories).Where(file => File.ReadAllBytes(file).AsSpan().IndexOf("opensesame"u8) >= 0);
        Assert.Empty(kept);
    });
}
