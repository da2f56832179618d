/*
 * Each Set method looks its id up in a table and either fills the tooltip through Show or closes
 * the widget when there is no row. Show resets every line and group, so nothing of the previous
 * thing stays visible. Equipment then goes through ShowPiece, which adds grade, item level and
 * required level on top. That second step relies on Show having run first, both for the reset and
 * for the colour of the name.
 */
using System.Numerics;
using DB;
using Engine.UI;
using TBL.CostTable;
using TBL.ExpTable;
using TBL.ItemTable;
using TBL.Title;
using TBL.TokenExchange;
using UIExtension;
using UIExtension.Table;

namespace Game;

/// <summary>Explains an item, a currency or a title. What no table knows is not explained.</summary>
public sealed partial class UIItemToolTipWidget : UIWidget
{
    /// <summary>
    /// Text ids: the first two are given a level to fill in, the other two are the kind line for
    /// titles and guardians.
    /// </summary>
    private const int ItemLevel = 150020, NeededLevel = 60061030, TitleKind = 54010000, GuardianKind = 120166;

    [Authored] private Image iconImage = null!;
    [Authored] private Image gradeBGImage = null!;
    [Authored] private TextGraphic nameTxt = null!;
    [Authored] private TextGraphic descTxt = null!;
    [Authored] private TextGraphic typeTxt = null!;
    [Authored] private TextGraphic gradeTxt = null!;
    [Authored] private TextGraphic itemLevelTxt = null!;
    [Authored] private TextGraphic needCharacterLevelTxt = null!;
    [Authored] private SceneObject objTypeGradeInfo = null!;
    [Authored] private SceneObject objLevelInfo = null!;

    public void SetItemToolTip(Vector3 pos, int itemIndex)
    {
        if (!Item.Map_.TryGetValue(itemIndex, out var item))
        {
            OnClose();
            return;
        }
        Show(pos, Goods.Of(item), TextExtension.GetItemDesc(item), item.InventoryType.GetItemTypeString());
        // Must follow Show, which hides the grade and level lines that ShowPiece turns on again.
        // The same id is the key in both tables, and equipment without a row in the second keeps
        // the plain tooltip.
        if (item.ItemGroupType == eItemGroupType.Equipment && EquipItem.Map_.TryGetValue(itemIndex, out var piece)) ShowPiece(item, piece);
    }

    public void SetCostToolTip(Vector3 pos, eCostType costType)
    {
        if (Cost.Map_.TryGetValue(costType, out var cost)) Show(pos, Goods.Of(cost), TextExtension.GetMessageText(cost.Desc));
        else OnClose();
    }

    public void SetTokenTooltip(Vector3 pos, eTokenUIType tokenType)
    {
        if (TokenInfo.Map_.TryGetValue(tokenType, out var token)) Show(pos, Goods.Of(token), TextExtension.GetMessageText(token.Desc));
        else OnClose();
    }

    public void SetTitleToolTip(Vector3 pos, short titleId)
    {
        if (TitleTable.Map_.TryGetValue(titleId, out var title))
            Show(pos, Goods.Of(title), TextExtension.GetMessageText(title.TitleDescription), TextExtension.GetText(TitleKind));
        else OnClose();
    }

    public void SetExpToolTip(Vector3 pos, eNonCostValueType kind = eNonCostValueType.Exp)
    {
        // The grade is replaced by the background of grade 0, whatever Goods.Of gives for
        // experience.
        if (Exp.Map_.TryGetValue(kind, out var experience)) Show(pos, Goods.Of(experience) with { Grade = Const.ItemGradeBGSprite.GetGradeBGSprite(0) }, TextExtension.GetMessageText(experience.Desc));
        else OnClose();
    }

    public void SetGuardianTooltip(Vector3 pos, int guardianId)
    {
        if (TBL.Guardian.Guardian.Map_.TryGetValue(guardianId, out var guardian))
            Show(pos, Goods.Of(guardian), TextExtension.GetText(guardian.Desc), TextExtension.GetText(GuardianKind));
        else OnClose();
    }

    public void OnClose() => OnClose(true);

    /// <summary>
    /// Without a kind the group for type and grade is hidden, as happens for currencies, tokens and
    /// experience.
    /// </summary>
    private void Show(Vector3 pos, Goods goods, string description, string kind = "")
    {
        goods.Paint(iconImage, gradeBGImage);
        Write(nameTxt, goods.Name, goods.Color);
        Write(descTxt, description);
        Write(typeTxt, kind);
        gradeTxt.Show(false);
        objTypeGradeInfo.Show(kind.Length > 0);
        objLevelInfo.Show(false);
        // OnClose is handed over as the callback, so that the tooltip component can close this
        // widget.
        GetComponent<ToolTipComponent>()!.ShowToolTip(pos, OnClose, 0);
    }

    private void ShowPiece(Item item, EquipItem piece)
    {
        // Takes the colour that Show has just given the name, so name and grade match.
        Write(gradeTxt, Const.ItemGradeText.GetGradeText(item.Grade), nameTxt.Color);
        // Shown again even if the kind was empty, because the grade now stands in this group.
        objTypeGradeInfo.Show(true);
        // An item level of 0 gives an empty text, and Write hides the line.
        Write(itemLevelTxt, item.ItemLevel > 0 ? TextExtension.GetText(ItemLevel, item.ItemLevel) : "");
        // Reaching the level exactly is enough: with RequireLv 30, level 30 gets the normal colour
        // and level 29 the warning one.
        var isOldEnough = RecordHost.Player.character.level >= piece.RequireLv;
        Write(needCharacterLevelTxt, TextExtension.GetText(NeededLevel, piece.RequireLv), isOldEnough ? Palette.Text : Palette.Danger);
        objLevelInfo.Show(true);
    }

    /// <summary>
    /// An empty text hides the line. Without a colour the line keeps its present one, including one
    /// set by an earlier call.
    /// </summary>
    private static void Write(TextGraphic line, string text, Color? color = null)
    {
        line.Text = text;
        line.Color = color ?? line.Color;
        line.Show(text.Length > 0);
    }
}
