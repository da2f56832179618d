/*
 * Places one party member from the shipped room layout on a page and updates his connection, to
 * see the good sign come up for a short while on a visible page and not at all on a hidden one.
 */
using Game.Tests.Net;
using MultiGame;

namespace Game.Tests.Features.Party;

/// <summary>How well somebody in the party's room is connected, on its shipped place.</summary>
public sealed class ConnectionSignTests() : ChannelHost(ShippedContent)
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void All_is_well_is_said_for_a_moment_and_only_to_who_looks(bool isSeen)
    {
        var page = new SceneObject("Room");
        var place = Assets.Load<SceneObject>("UI_New/Dungeon/PartyPlace")!.Copy(page.Transform).GetComponent<UIDungeonLobbyPartyContainer>()!;
        place.Owner.SetActive(true);
        place.AddPartySlot(new NetPlayer { name = "Friend", equipment = [], CharacterInfo = new() });
        var sign = place.Transform.Find("Member/Foot/Good")!.Owner;
        page.SetActive(isSeen);
        place.UpdatePlayerConnectCondition();
        // ActiveSelf is the sign's own switch, whatever its parents do, so false on a hidden page
        // means that it was never turned on.
        Assert.Equal(isSeen, sign.ActiveSelf);
        Frames(90);
        Assert.False(sign.ActiveSelf);
    }
}
