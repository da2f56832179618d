namespace Game;

/// <summary>Hides those of the world who play a part in the cut scene themselves, as long as this is switched on.</summary>
public sealed partial class HideIngameCharacters : Component
{
    public bool hideEnemyBoss;
    public bool hideEnemyCompanions;
    public bool hideEnemySummons;
    public bool hidePlayer;
    public bool hideAllyCompanions;

    protected override void OnEnabled() => Show(false);

    protected override void OnDisabled() => Show(true);

    private void Show(bool isShown)
    {
        if (!Global.IsInGame || Level.Instance.Live() is not { } level) return;
        if (hideEnemyBoss) Show(level.GetGameMgr<BattleGameManager>()?.EnemyBossCharacter, isShown);
        // With what glows in his hand and who walks beside him.
        if (hidePlayer) OwnPlayer.Current?.SetForceHide(!isShown);
        if (!hideAllyCompanions) return;
        foreach (var ally in level.CommanderMgr.Live()?.GetContainer(EPlayerKind.Our) ?? []) Show(ally, isShown);
    }

    private static void Show(Commander? character, bool isShown) => character.Live()?.Part?.GetComponent<CharacterRenderPart>()?.SetVisible(isShown);
}
