/*
 * Builds the damage list anew each time the module is entered. It does not follow the fight by
 * itself, so UIBattleTestHUD enters it again each second. OnEnterModule clears the old rows,
 * gathers the fighters, adds up their damage and writes the total, then adds one row for each
 * fighter. The total has to be known before the rows, since each row shows its share of it.
 */
using System.Globalization;
using System.Numerics;
using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Lists who has done how much damage on the own side.</summary>
public partial class UIBattleStatusModule : MonoUIModule
{
    private const int TotalDamage = 110148;

    private static readonly Color s_blueTeam = Color.FromBytes(233, 190, 14);
    private static readonly Color s_redTeam = Color.FromBytes(233, 125, 14);

    [Authored] private TextGraphic? BattleTotalDamage;

    /// <summary>Each row is a copy of it.</summary>
    [Authored] private SceneObject? BattleStatisticsItem;
    [Authored] private Transform? Content;

    public override void OnEnterModule()
    {
        base.OnEnterModule();
        if (Content == null || Level.Instance.Live()?.CommanderMgr.Live() is not { } everybody) return;
        // Without this, each entry would put its rows after those of the last one.
        DestoryStatisticsItem();
        // Doubles are dropped before the sorting, so of two with the same name and team the first
        // in the manager's order stays.
        var fighters = FindFighters(everybody);
        var total = fighters.Sum(DamageOf);
        if (BattleTotalDamage)
            BattleTotalDamage.Text = string.Create(CultureInfo.InvariantCulture, $"{TextExtension.GetText(TotalDamage)} : {total:N0}");
        foreach (var fighter in fighters) AddRow(fighter, total);
    }

    public override void OnDestroyModule()
    {
        base.OnDestroyModule();
        // From here on OnEnterModule skips the total.
        BattleTotalDamage = null;
    }

    public void DestoryStatisticsItem()
    {
        if (Content) Content.DestroyChildren();
    }

    /// <summary>Players and those who fight for them, the strongest first. One who came twice counts once.</summary>
    private static List<Commander> FindFighters(QXCommanderManager everybody) =>
    [
        .. everybody.GetCommanders(EPlayerKind.Our, static commander => commander is not Monster && !commander.IsBoss)
            .DistinctBy(commander => (commander.DisplayName, commander.characterTeam))
            .OrderByDescending(commander => commander.PlayerStatistic.GivenDamageSum),
    ];

    /// <summary>
    /// The total and the rows both use this whole number, so the rows add up to the total shown.
    /// </summary>
    private static long DamageOf(Commander fighter) => (long)fighter.PlayerStatistic.GivenDamageSum;

    private void AddRow(Commander fighter, long total)
    {
        if (BattleStatisticsItem == null || Global.GameManager.IngameSetting is not { } setting) return;
        var row = BattleStatisticsItem.Copy(Content);
        row.Transform.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);
        if (Utility.FindChildByName<Image>(row.Transform, "Image_Class") is { } icon) icon.Sprite = setting.GetClassMarkSprite(fighter.characterClass, true);
        if (Utility.FindChildByName<TextGraphic>(row.Transform, "Text_Damage") is { } damage)
        {
            var done = DamageOf(fighter);
            // Max avoids a division by zero while nobody has done damage. With 1500 of 6000 the
            // row reads "1,500 (25.00%)".
            damage.Text = string.Create(CultureInfo.InvariantCulture, $"{done:n0} ({done * 100f / Math.Max(total, 1):n2}%)");
            damage.Color = ColorOf(fighter.characterTeam);
        }
        if (Utility.FindChildByName<TextGraphic>(row.Transform, "Text_Nickname") is { } name) name.Text = Markup.Plain(fighter.DisplayName ?? "");
        // The row is switched on after its texts are filled, whatever state the template was in.
        row.SetActive(true);
    }

    private static Color ColorOf(eTeamType team) => team switch
    {
        eTeamType.Blue => s_blueTeam,
        eTeamType.Red => s_redTeam,
        _ => Color.White,
    };
}
