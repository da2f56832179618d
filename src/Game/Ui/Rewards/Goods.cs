/*
 * Turns rows of different tables into one value with icon, background, name, colour and tooltip,
 * so that callers can paint them all alike. LookOf gives the look with a tooltip action that does
 * nothing, and Of adds the real one; kinds without a LookOf are built by Of directly. Paint then
 * hands the sprites to the caller's images.
 */
using System.Numerics;
using DB.game;
using Engine.UI;
using TBL.CostTable;
using TBL.ExpTable;
using TBL.ItemTable;
using TBL.Title;
using TBL.TokenExchange;
using UIExtension;

namespace Game;

/// <summary>How something that one can have is shown, whichever table it stands in.</summary>
/// <param name="Grade">What lies behind the icon.</param>
/// <param name="Explain">Opens the tooltip beside a point of the interface's world.</param>
internal readonly record struct Goods(Sprite? Icon, Sprite? Grade, string Name, Color Color, Action<Vector3> Explain)
{
    /// <summary>
    /// Read anew at each use, so a tooltip goes to the manager of the moment it is opened.
    /// </summary>
    private static UIManager UI => Global.UIManager;

    /// <summary>Lies around the icon of a guardian.</summary>
    public Sprite? Frame { get; private init; }

    /// <summary>
    /// Copies the look and replaces only the tooltip, which holds on to the item and so costs an
    /// allocation.
    /// </summary>
    public static Goods Of(t_item item) => LookOf(item) with { Explain = at => UI.OpenItemTooltip(at, item.item_id) };

    /// <summary>For lists that fill their slots while they scroll: without a tooltip, nothing is allocated.</summary>
    public static Goods LookOf(t_item item)
    {
        TextExtension.GetText(item.GetName(), out var name);
        // The static lambda captures nothing, so one delegate serves every call.
        return new Goods(
            UI.GetIconSprite(item.GetIconName(), true), Background(item.GetGrade()), name, Const.ItemGradeColor.GetGraedColor(item.GetGrade()), static _ => { });
    }

    /// <summary>
    /// Wraps the table row's id in a local item, so that a mere row takes the same path as an owned
    /// item.
    /// </summary>
    public static Goods Of(Item item) => Of(new t_local_item(item.ID));

    /// <summary>
    /// A cost has no grade of its own and gets the background of grade 0; its CostType serves as
    /// the tooltip's item id.
    /// </summary>
    public static Goods Of(Cost cost) => new(
        UI.GetIconSprite(cost.IconName, true), Background(0), TextExtension.GetText(cost.Name), Color.White, at => UI.OpenItemTooltip(at, cost.CostType));

    /// <summary>
    /// Experience has no background at all, so Grade is null.
    /// </summary>
    public static Goods Of(Exp experience) => new(
        UI.GetIconSprite(experience.IconName, true), null, TextExtension.GetText(experience.Name), Color.White, at => UI.OpenEXPTooltip(at, experience.ID));

    public static Goods Of(TokenInfo token) => new(
        UI.GetIconSprite(token.IconName, true), Background(0), TextExtension.GetText(token.Name), Color.White, at => UI.OpenItemTooltip(at, token.TokenType));

    /// <summary>
    /// Titles share one icon and differ by name and by the colour parsed from the table's hex text.
    /// </summary>
    public static Goods Of(TitleTable title) => new(
        Const.UISpriteExtension.GetTitleSprite(), Background(0), TextExtension.GetText(title.Title), Utility.HexToColor(title.TitleColor),
        at => UI.OpenItemTooltip(at, title.TitleID));

    public static Goods Of(TBL.Guardian.Guardian guardian) => LookOf(guardian) with { Explain = at => UI.OpenGuardianTooltip(at, guardian.ID) };

    /// <inheritdoc cref="LookOf(t_item)"/>
    public static Goods LookOf(TBL.Guardian.Guardian guardian) => new(
        UI.GetIconSprite(guardian.IconResourcePath, true), UI.GetIconSprite(guardian.IconBgResourcePath, true), TextExtension.GetText(guardian.Name),
        guardian.NameColor, static _ => { })
    {
        // Only guardians set a frame; the copy that Of makes keeps it.
        Frame = UI.GetIconSpriteAtlas("AT_OutGame_Common", guardian.FrameColorResourcePath, true),
    };

    public void Paint(Image icon, Image grade, Image? frame = null)
    {
        icon.ShowSprite(Icon);
        grade.ShowSprite(Grade);
        // The frame image is optional, for places that have no room for one.
        if (frame) frame.ShowSprite(Frame);
    }

    private static Sprite? Background(int grade) => Const.ItemGradeBGSprite.GetGradeBGSprite(grade);
}
