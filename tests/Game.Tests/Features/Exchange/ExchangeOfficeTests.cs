/*
 * Checks that the exchange is open with the host's own settings, and that without a local server
 * it opens only if sending wallet passwords is allowed.
 */
using Game.Tests.Features.Shop;

namespace Game.Tests.Features.Exchange;

public sealed class ExchangeOfficeTests : ShopHost
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_password_goes_to_a_server_elsewhere_only_when_the_player_has_said_so(bool isAllowed)
    {
        Assert.True(ExchangeOffice.IsOpen);
        (Global.Instance!.LocalServer, Global.NetworkDevice.Setting.SendsWalletPasswords) = (false, isAllowed);
        Assert.Equal(isAllowed, ExchangeOffice.IsOpen);
    }
}
