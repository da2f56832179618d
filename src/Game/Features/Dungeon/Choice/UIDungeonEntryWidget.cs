/*
 * Draws one mark for each entry that the player's VIP level grants a day, and explains that number
 * in a tooltip. The owner calls Init again whenever the used count or the difficulty changes,
 * since nothing is remembered here.
 */
using DB;
using Engine.UI;
using TBL.VIP;
using UIExtension;

namespace Game;

/// <summary>The entries of a day that bring the full reward: a mark for each, lit while it is left.</summary>
public sealed partial class UIDungeonEntryWidget : UIComponent
{
    private const int Explanation = 20150210, AtTheTop = 916000102;

    [Authored] private SceneObject[] _entryObjs = [];
    [Authored] private Image[] _imgEntrys = [];
    [Authored] private Image[] _imgHeroEntrys = [];
    [Authored] private Button _btnTooltip = null!;

    private static VIPInfo? Vip => Array.Find(VIPInfo.Array_, static row => row.VIPLevel == RecordHost.Player.vipInfo.level);

    /// <param name="entryCount">So many were used.</param>
    public void Init(int entryCount, int level)
    {
        var most = Vip?.DungeonEntryCount ?? 0;
        for (var i = 0; i < _entryObjs.Length; i++) _entryObjs[i].SetActive(i < most);
        // Marks go out from the left: with one entry used at level 0, index 0 is dark and the
        // later ones are lit. Level 1 lights the hero images instead.
        for (var i = 0; i < _imgEntrys.Length; i++) _imgEntrys[i].Show(level == 0 && i >= entryCount);
        for (var i = 0; i < _imgHeroEntrys.Length; i++) _imgHeroEntrys[i].Show(level == 1 && i >= entryCount);
    }

    public void OnTapTooltip()
    {
        if (Vip is not { } vip) return;
        // The other text is for a player above whose level the table has no row.
        var text = Array.Exists(VIPInfo.Array_, row => row.VIPLevel > vip.VIPLevel) ? Explanation : AtTheTop;
        Global.UIManager.OpenBaseTooltip(_btnTooltip.Transform.Position, "", TextExtension.GetMessageText(text, vip.DungeonEntryCount, vip.DungeonEntryCount + 1));
    }

    protected override void OnCreated() => _btnTooltip.OnClick.Set(OnTapTooltip);
}
