/*
 * Plays a paged conversation over table rows made for the test, from the choice of its group to
 * the callback at its end.
 */
using Engine.UI;
using Game.Tests.Ui;
using Protocol.Tests.Tables;
using TBL.Quest;

namespace Game.Tests.Features.Talk;

public sealed class PagedTalkTests : UiHost
{
    [Fact]
    public void A_conversation_is_paged_to_its_end()
    {
        // Three of the four rows belong to group 7, so row 3 must be left out. Row 2 alone sets
        // ImgAnchor to 1, which makes the right side the larger one on the second page.
        Rows.Set<Conversation>("ID=1 GroupID=7 ScriptID=1", "ID=2 GroupID=7 ImgAnchor=1 ScriptID=2", "ID=3 GroupID=8", "ID=4 GroupID=7 ScriptID=3");
        var page = Manager.OpenUI<ConversationBoxUIModule>(false)!;
        var ends = new List<int>();
        page.Init(7, ends.Add);
        Frames(2);
        Assert.Equal(3, page.NpcConversations.Count);
        page.OnTap();
        var (left, right) = (page.Transform.Find("Left")!, page.Transform.Find("Right")!);
        Assert.True(right.LocalScale.X > left.LocalScale.X);
        page.OnTap();
        Assert.True(left.LocalScale.X > right.LocalScale.X);
        Assert.Empty(ends);
        page.OnTap();
        Frames(1);
        Assert.Equal([0], ends);
        // The page converts to false once it has been destroyed, which takes the frame above.
        Assert.False(page);
    }
}
