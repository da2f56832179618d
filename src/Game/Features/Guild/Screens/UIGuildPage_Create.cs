/*
 * Shows the form for founding a guild and sends it. Init takes the emblem chosen on the page
 * before and writes the price. OnClick_CreateGuild checks the name, the notice and the player's
 * goods in this order and stops at the first that fails; then it calls GuildManager.CreateGuild.
 * OnCreateGuildResult leads to the member page on success, and leaves the form as it was on
 * failure.
 */
using DB;
using Engine.UI;
using TBL.GuildTable;
using UIExtension;

namespace Game;

/// <summary>The form by which a guild is founded.</summary>
public sealed partial class UIGuildPage_Create : UIComponent
{
    private const int NameHint = 21000000, FoundFor = 110149, Founded = 5000200, NameMissing = 5000170, TooLong = 5400200;

    [Authored] private UI_DyeImage _emblem = null!;
    [Authored] private InputField _guildName = null!;
    [Authored] private TextGraphic _guildname_message = null!;
    [Authored] private InputField _guildNotice = null!;
    [Authored] private Toggle _joinTypeOpen = null!;
    [Authored] private Button _createBtn = null!;
    [Authored] private TextGraphic _createBtnText = null!;

    private UIGuildPage? _guildPage;
    private int _guildEmblemId;
    /// <summary>
    /// Read from the button's text in OnCreated and handed to Priced at each drawing, so that the
    /// text's first colour is kept for later.
    /// </summary>
    private Color _defaultCostColor = Color.White;

    /// <param name="newOpen">Empties the form; else it stays as it was left.</param>
    public void Init(UIGuildPage guildPage, bool newOpen, int guildEmblemId)
    {
        (_guildPage, _guildEmblemId) = (guildPage, guildEmblemId);
        GuildManager.SetGuildEmblem(_emblem, guildEmblemId);
        _createBtn.OnClick.Set(OnClick_CreateGuild);
        SetCreatCostValue();
        if (newOpen)
        {
            _guildName.Text = _guildNotice.Text = "";
            _joinTypeOpen.SetForced(true);
        }
        _guildname_message.Text = TextExtension.GetMessageText(NameHint, eConstValue.GUILD_NAME_MAX_LENGTH.GetConstValue());
        // While writing, an empty name is let through; only sending the form demands one.
        _guildName.CheckWhenWritten(text => CheckGuildName(false, text));
        _guildNotice.CheckWhenWritten(text => GuildFacts.CheckNotice(text));
    }

    public void SetCreatCostValue()
    {
        // Only the first row of the table gives the price. Without a row the button keeps its
        // text.
        if (BasicInfo.Array_ is [var founding, ..])
            _createBtnText.Text = GuildFacts.Priced(FoundFor, "  ", founding.FoundingCostType, founding.FoundingCostValue, _defaultCostColor);
    }

    public void OnClick_CreateGuild()
    {
        var name = _guildName.Text.Trim();
        if (!CheckGuildName(true, name) || !GuildFacts.CheckNotice(_guildNotice.Text)) return;
        // The goods are compared here only for these three cost types. For another type, or
        // without a row, the pattern fails and the request goes out without this comparison.
        if (BasicInfo.Array_ is [{ FoundingCostType: var type and (eCostType.Gold or eCostType.BonusCash or eCostType.Cash), FoundingCostValue: var price }, ..]
            && !RecordHost.Player.CheckPlayerGoods(type, price))
        {
            ShopUtility.ShowBuyCostPopup(type);
            return;
        }
        // The form keeps one emblem id, while the request takes a pattern and a colour, so both
        // are derived from it here.
        GuildManager.CreateGuild(name, _guildNotice.Text, _joinTypeOpen.IsOn ? eGuildJoinType.Auto : eGuildJoinType.Manual,
            GuildManager.GetEmblemPatternId(_guildEmblemId), GuildManager.GetEmblemColorPatternId(_guildEmblemId), OnCreateGuildResult);
    }

    public static bool CheckGuildName(bool checkEmpty, string text)
    {
        var name = text.Trim();
        // The length is that of the trimmed name. Two spaces give length 0: refused if checkEmpty
        // is true, else passed on to CheckWords. Length 0 in this branch therefore means a missing
        // name, and anything else one that is too long.
        if (name.Length == 0 && checkEmpty || name.Length > GuildManager.GuildNameMaxLength)
        {
            Global.UIManager.OpenMsgPopup(name.Length == 0 ? NameMissing : TooLong);
            return false;
        }
        return GuildFacts.CheckWords(name, BannedWordsUtil.PermitType._NAME);
    }

    public void OnCreateGuildResult(bool success)
    {
        if (!success) return;
        // The scene may be gone when the answer comes; the message and the event are sent all the
        // same.
        if (_guildPage) _guildPage.OnOpen_Member();
        Global.UIManager.OpenMsgPopup(Founded);
        AppsFlyerController.Ins.Live()?.SendEvent(AppsFlyerController.CONTENTS_GUILD_CREATE);
    }

    protected override void OnCreated() => _defaultCostColor = _createBtnText.Color;
}
