/*
 * Offers one button that either leads to the guild's hall or rents one, and a tooltip with the
 * opening time of the mine war. InitConfirmButtons picks the button's label and action from
 * whether the guild has a hall; after a successful rent it runs again to choose anew.
 */
using Engine.UI;
using TBL.GuildTable;
using UIExtension;

namespace Game;

/// <summary>The way to the guildhall, or to one, and the hours of the mine war.</summary>
public sealed partial class UIGuildContentsPopup : UIPopup
{
    private const int GoToHall = 53000870, RentHall = 53100280, RentQuestion = 5000000, Rented = 5000010, WarHours = 20030000;

    [Authored] private Button? _btnClose;
    [Authored] private Button _btnGotoAgit = null!;
    [Authored] private Button _btnHelpMineWar = null!;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        if (_btnClose) _btnClose.OnClick.Set(OnTapClose);
        _btnHelpMineWar.OnClick.Set(() => OnHelp_MineWar(_btnHelpMineWar));
        InitConfirmButtons();
    }

    /// <summary>Whoever is there already needs no way; and only the master rents.</summary>
    public void InitConfirmButtons()
    {
        // Hidden first, so that each early return below leaves no button to press.
        _btnGotoAgit.Show(false);
        // In a guild world nobody gets the button; elsewhere it is refused only to someone who has
        // no hall and is not the master.
        if (Global.GameManager.IngameSetting.WorldType == eWorldType.Guild || !GuildManager.HasAgit() && !GuildManager.IsGuildMaster()) return;
        if (_btnGotoAgit.GetComponentInChildren<TextGraphic>(includeInactive: true) is not { } label) return;
        // The rent is the cost in the row after the present grade: grade 0, or no loaded tables,
        // reads row 1.
        if (GuildManager.HasAgit()) label.SetText(GoToHall);
        else if (AgitGrade.Map_.TryGetValue((short)((GuildManager.Tables?.info.guild_agit_grade ?? 0) + 1), out var first))
            label.Text = $"{TextExtension.GetText(RentHall)}  <sprite=\"Currency\" name=\"{first.RequireCostType}\">{first.RequireCostValue:N0}";
        _btnGotoAgit.Offer(true, GuildManager.HasAgit() ? OnClick_GotoAgit : OnClick_BuyAgit);
    }

    public void OnTapClose() => OnClose(false);

    public void OnClick_GotoAgit() => GuildManager.RequestJoinGuildAgit();

    public void OnClick_BuyAgit() => Global.UIManager.OpenMsgPopup(RentQuestion, null, RequestCreateGuildAgit);

    public void RequestCreateGuildAgit() => GuildManager.GuildAgitBuy(isDone =>
    {
        // The news of success is shown even if this popup has closed meanwhile; its button is
        // touched only while it lives.
        if (!isDone) return;
        Global.UIManager.OpenMsgPopup(Rented);
        if (this) InitConfirmButtons();
    });

    public void OnHelp_MineWar(Component helpBtn)
    {
        // Reads the first row, so the table must not be empty. An opening at 9:05 is handed on as
        // 09 and 05.
        var opening = MineWarInfo.Array_[0].OpenTime;
        Global.UIManager.OpenBaseTooltip(helpBtn.Transform.Position, "", TextExtension.GetMessageText(WarHours, $"{opening.Hours:D2}", $"{opening.Minutes:D2}"));
    }
}
