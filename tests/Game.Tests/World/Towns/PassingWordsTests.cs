/*
 * Opens several passing messages one after another and holds a movement key after each. The player
 * must move although nobody closes a popup, so earlier ones may still be open when the next is
 * tried.
 */
using System.Numerics;
using Engine.Backend.Null;

namespace Game.Tests.World.Towns;

/// <summary>What is told of others while somebody plays.</summary>
public sealed class PassingWordsTests() : TownHost(SmallTown.Folder)
{
    private const int SomebodyWasQuicker = 102101, HasLeft = 2000200, HasWithdrawn = 2000270, MineClosesInMinutes = 5000510, MineClosesNow = 5000520;

    /// <summary>He may be in the middle of a fight.</summary>
    [Fact]
    public void NobodyHasToPutItAwayBeforeHeCanMove()
    {
        Enter();
        var window = (NullWindow)Host.Settings.Window;
        foreach (var message in (int[])[SomebodyWasQuicker, HasLeft, HasWithdrawn, MineClosesInMinutes, MineClosesNow])
        {
            // A result of -1 would mean that no message was opened, and the walk would then prove
            // nothing.
            Assert.NotEqual(-1, Global.UIManager.OpenMsgPopup(message, null, null, "5"));
            Frames(2);
            var place = Own.GetPosition();
            window.Press(Key.W);
            Frames(20);
            window.Release(Key.W);
            Assert.True(Vector3.Distance(place, Own.GetPosition()) > 0.2f, $"{message}");
        }
    }
}
