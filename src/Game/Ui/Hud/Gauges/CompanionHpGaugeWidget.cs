/*
 * Fills a companion's gauge on top of what HpGaugeWidget does. Setting TargetCharacter makes the
 * base call InitTargetCharacterInfo once for name, icon and shield, and after that
 * UpdateForTargetCharacter in each late frame for rage, health, level and the revival marks. The
 * connection signs run apart from this: they change when UpdatePlayerConnectCondition is called,
 * which compares the new grade in curPing with the one kept in prePing.
 */
using System.Collections;
using Engine.UI;
using MultiGame;
using TBL.PlayerTable;

namespace Game;

/// <summary>The panel of somebody who fights on the player's side.</summary>
public partial class CompanionHpGaugeWidget : HpGaugeWidget
{
    [Authored] protected Image? _rageFill;
    [Authored] protected TextGraphic? displayLevelLabel;
    [Authored] protected Image? displayClassSprite;
    [Authored] protected Image? deathMark;
    [Authored] protected Image? helphMark;
    [Authored] protected SceneObject? connectGood;
    [Authored] protected SceneObject? connectWarning;
    [Authored] protected SceneObject? connectBad;
    [Authored] protected SceneObject? connectWorst;

    private NetPingCondition prePing;
    private NetPingCondition curPing = NetPingCondition.Good;
    /// <summary>
    /// The level last written, so that the label's text is built only when the level changes; -1
    /// has the next frame write it.
    /// </summary>
    private int _shownLevel = -1;

    /// <summary>Has the camera look at this character, where the player only watches.</summary>
    public void SelectCharacter()
    {
        if (TargetCharacter.Live() is { } target) Game.Level.Instance.Live()?.GetGameMgr<BattleGameManager>().Live()?.CameraTarget(target);
    }

    /// <summary>Shows how well the player is connected; a good connection only when it was not so before.</summary>
    public void UpdatePlayerConnectCondition()
    {
        if (TargetCharacter.Live() is not { _peerInfo: NetPlayer peer }) return;
        HideConnection();
        curPing = ConditionOf(Global.PartyManager.GetPingTime(peer.CharacterUID));
        if (curPing != NetPingCondition.Good) SignOf(curPing).Show(true);
        else if (prePing != NetPingCondition.Good && connectGood && Owner.Active)
        {
            // Good is shown for one second, and only after another grade: 150 and then 80 shows
            // the warning and then this sign. As prePing starts at None, a first good reading
            // shows it too.
            connectGood.SetActive(true);
            StartRoutine(DeactiveConnectInfo(1, connectGood));
        }
        prePing = curPing;
    }

    public static IEnumerator DeactiveConnectInfo(float delay, object conditionObj)
    {
        yield return Wait.Seconds(delay);
        // The sign is looked at again after the wait, because it may be gone by then.
        if ((conditionObj as SceneObject).Live() is { } sign) sign.SetActive(false);
    }

    protected override void InitTargetCharacterInfo()
    {
        deathMark.Show(false);
        helphMark.Show(false);
        if (TargetCharacter.Live() is not { } target) return;
        _shownLevel = -1;
        Write(displayNameLabel, Engine.Text.Markup.Plain(target.displayName ?? ""));
        if (displayClassSprite) displayClassSprite.Sprite = FindSign(target) is { } icon ? Global.UIManager.GetIconSprite(icon, true) : null;
        UpdateShield();
    }

    protected override void UpdateForTargetCharacter(Commander target, CharacterBattle battle)
    {
        Gauges.ShowRage(battle, _rageFill);
        if (_hpFill) _hpFill.FillAmount = Gauges.HealthShare(battle);
        if (_shownLevel != target.Stat.level) Write(displayLevelLabel, $"{_shownLevel = target.Stat.level}");
        // Both marks need a dead companion who can still be revived, so they go out as soon as
        // either stops being true.
        var mayRise = battle.IsDeathState && battle.CheckisRevivePossibility();
        deathMark.Show(mayRise);
        helphMark.Show(mayRise);
    }

    protected override void OnStarted() => HideConnection();

    private static string? FindSign(Commander target) => target._objectType switch
    {
        eObjectType.PLAYER => Array.Find(Character.Array_, row => row.ClassType == target.characterClass)?.ClassSmallIcon,
        eObjectType.MERCENARY => TBL.Mercenary.Mercenary.Map_.GetValueOrDefault(target.tableIDX)?.DisplayIconSprite_path,
        _ => null,
    };

    /// <summary>
    /// Each upper bound belongs to the better grade: 100 is Good, 101 Warning, 500 Bad and 501
    /// Worst.
    /// </summary>
    internal static NetPingCondition ConditionOf(ulong ping) => ping switch
    {
        <= 100 => NetPingCondition.Good,
        <= 200 => NetPingCondition.Warning,
        <= 500 => NetPingCondition.Bad,
        _ => NetPingCondition.Worst,
    };

    private SceneObject? SignOf(NetPingCondition condition) => condition switch
    {
        NetPingCondition.Warning => connectWarning,
        NetPingCondition.Bad => connectBad,
        NetPingCondition.Worst => connectWorst,
        _ => connectGood,
    };

    private void HideConnection()
    {
        // Counts through the enum, so the grades from Good to Worst must keep successive numbers.
        for (var condition = NetPingCondition.Good; condition <= NetPingCondition.Worst; condition++) SignOf(condition).Show(false);
    }
}
