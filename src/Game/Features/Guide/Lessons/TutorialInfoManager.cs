using DB;
using TBL.ContentsTable;
using TBL.Tutorial;

namespace Game;

/// <summary>
/// Leads a new character by the hand: one lesson after the other, each of which waits for its moment in the story. While a step is shown,
/// only what it asks for can be opened. The service keeps how far the character has come.
/// </summary>
public sealed partial class TutorialInfoManager : GlobalManager
{
    /// <summary>A player who knows the game can do without lessons; 0 for none.</summary>
    public const string PreferencesKey = "GamePlay_Lessons";

    private static readonly eHUDName[] s_distractions = [eHUDName.Minimap, eHUDName.Chat, eHUDName.Shortcut];

    private Tutorial? _forceTutorialInfo;
    private EnforceTutorialStateType _forceTutorialState = EnforceTutorialStateType.None;

    /// <summary>The character's record was read since the last logout.</summary>
    private bool _initialized;
    private bool _isDelayed;
    private int _groupCount;

    /// <summary>Events are announced only after the lesson on potions; 0 when there is none.</summary>
    private int _potionSettingTutorialGroup;

    public enum EnforceTutorialStateType
    {
        /// <summary>A step waits for its moment.</summary>
        Waiting = 0,
        Playing = 1,
        None = 2,
    }

    /// <summary>The present step, shown or not.</summary>
    public Tutorial? ForceTutorialInfo => _forceTutorialInfo;

    /// <summary>Every world calls this when it is open. A step that was shown goes on there.</summary>
    public void Initialize()
    {
        if (_initialized)
        {
            if (IsPlaying() && _forceTutorialInfo is { } shown && !CanBeSeenHere(shown)) PutOff(shown);
            if (!IsPlaying()) SetTutorialStartCondition();
            else if (Global.UIManager.GetOrOpenWidget<UIForceTutorial>() is { } overlay && overlay.Init())
            {
                _SetHudUIActive(false);
                // The step may ask for one of the buttons.
                if (NeedsShortcuts(_forceTutorialInfo!)) ShowShortcuts(overlay, true);
            }
            return;
        }
        _initialized = true;
        (_forceTutorialInfo, _forceTutorialState) = (null, EnforceTutorialStateType.None);
        if (Preferences.GetInt(PreferencesKey, 1) == 0) return;
        _groupCount = Tutorial.Array_.Select(static step => step.TutorialGroup).Distinct().Count();
        _potionSettingTutorialGroup = PotionStep?.TutorialGroup ?? 0;
        var record = RecordHost.Player.tutorial_force;
        _SetEnforceTurialInfo(record.tutorial_id, record.is_completed);
        // Whoever is being welcomed listens when that is over.
        if (!Global.UIManager.GetUI<UICutScenePopup>()) SetTutorialStartCondition();
    }

    /// <summary>The character leaves the game.</summary>
    public void UnInitialize() => _initialized = false;

    public bool IsPlaying() => _forceTutorialState == EnforceTutorialStateType.Playing;

    /// <summary>The next press turns the page of a lesson.</summary>
    public bool HasPageToTurn => IsPlaying() && _forceTutorialInfo is { TutorialEndType: eTutorialConditionType.TouchTutorial };

    /// <summary>A step is shown that the player has to see to its end.</summary>
    public bool IsNonSkipableTutorialPlaying() => IsPlaying() && _forceTutorialInfo is { IsForceTutorialType: false };

    public bool CanShowEventNotiPopup() =>
        !IsPlaying() && (_forceTutorialInfo is null || _forceTutorialInfo.TutorialStep == 1 && _forceTutorialInfo.TutorialGroup > _potionSettingTutorialGroup);

    /// <summary>The present step is over when this screen opens.</summary>
    public bool AsksFor(string? screen) =>
        IsPlaying() && _forceTutorialInfo is { TutorialEndType: eTutorialConditionType.OpenUI, TutorialEndUIClassName: var wanted } && wanted == screen;

    /// <summary>Whether a screen may open now. Parts of the page over the world always may.</summary>
    public bool CheckOpenUI(string typeName)
    {
        if (!IsPlaying() || typeName is nameof(UIForceTutorial) or nameof(UISkipScene) or nameof(UIVideoScene)) return true;
        if (AsksFor(typeName) || _forceTutorialInfo is not { } step) return true;
        return typeName == "UISelectDungeonPopup" && Contents.Map_.GetValueOrDefault(step.TutorialStartID)?.UIMainClassName == "UIDungeonLobbyScene";
    }

    /// <param name="forceEnd_">There will be no more lessons until the character comes back.</param>
    public void CloseTututorial(bool forceEnd_)
    {
        Global.UIManager.CloseUI<UIForceTutorial>(true);
        if (forceEnd_) _forceTutorialState = EnforceTutorialStateType.None;
    }

    /// <summary>What would draw the eye away from a lesson.</summary>
    private static void _SetHudUIActive(bool active_)
    {
        foreach (var part in s_distractions) ShowHud(part, active_);
    }

    private static void _SetShortcutWidgetActive(bool active_) => ShowHud(eHUDName.Shortcut, active_);

    private static void ShowHud(eHUDName part, bool isShown) => Global.UIManager.FindChildHUD<UIHUD>(part).Show(isShown);
}
