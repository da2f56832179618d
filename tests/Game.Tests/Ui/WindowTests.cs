using System.Numerics;
using Engine.UI;

namespace Game.Tests.Ui;

public class WindowTests : UiHost
{
    /// <summary>Two curtains over each other would leave nothing of the picture.</summary>
    [Fact]
    public void Only_the_topmost_window_darkens_what_lies_behind_it()
    {
        var board = Manager.OpenUI<UINoticePopup>(false)!;
        Assert.True(IsDark(board));
        // The pointer rests on its curtain, and leaves it for the next one.
        Hand.Point(Vector2.One);
        Frames(2);
        var message = Manager.OpenMsgPopup(1);
        var pad = Manager.OpenUI<UINumberPadPopup>(false)!;
        Frames(30);
        Assert.Equal((false, false, true), (IsDark(board), IsDark(pad), IsDark(Scenes.FindComponents<UIMsgPopupSimple>().Single())));

        Manager.CloseMsgPopup(message, true);
        Frames(2);
        Assert.Equal((false, true), (IsDark(board), IsDark(pad)));
        Manager.CloseUI(pad, true);
        Frames(2);
        Assert.True(IsDark(board));
    }

    [Fact]
    public void What_a_window_explains_lies_over_it()
    {
        // One that is there already comes along.
        Manager.OpenBaseTooltip(default, "", "Text");
        var board = Manager.OpenUI<UINoticePopup>(false)!;
        Assert.NotEqual(board.Transform.Parent, Manager.GetUI<UITooltipWidget>()!.Transform.Parent);
        Manager.OpenBaseTooltip(default, "", "Text");
        var windows = board.Transform.Parent!;
        Assert.Equal(windows.Children[^1], Manager.GetUI<UITooltipWidget>()!.Transform);
        // It stays up there when the window has gone, and so does what it shows.
        Manager.CloseUI(board, true);
        Frames(2);
        Assert.Equal(windows, Manager.GetOrOpenWidget<UIItemToolTipWidget>()!.Transform.Parent);
    }

    /// <summary>A strip of it would stand out.</summary>
    [Theory]
    [InlineData(nameof(UIGuildShopWidget), nameof(UIItemSellWidget))]
    [InlineData(nameof(UIChattingWidget), nameof(UIInventoryCharPage))]
    public void A_panel_at_the_left_edge_is_hidden_while_a_narrower_one_lies_over_it(string wide, string narrow)
    {
        var panel = Manager.OpenUI(wide, false)!;
        var over = Manager.OpenUI(narrow, false);
        Frames(2);
        Assert.False(panel.Owner.Active);
        Manager.CloseUI(over, true);
        Frames(2);
        Assert.True(panel.Owner.Active);
    }

    [Fact]
    public void A_close_button_with_nothing_else_to_do_goes_back()
    {
        var list = Manager.OpenUI<UIListPopup>(false)!;
        Frames(2);
        Hand.Click(Hand.MiddleOf(list, "Box/TitleBar/BtnClose"));
        Frames(1);
        Assert.True(list == null);
    }

    private static bool IsDark(UIWidget window) => window.Transform.Find("Dim")!.Owner.GetComponent<Image>()!.FadeColor.A > 0;
}
