using Engine.UI;

namespace Game;

/// <summary>The page over the world in which developers try battles: it calls monsters and things.</summary>
public partial class UIBattleTestHUD : ModeBattlePage
{
    [Authored] private Button _btnSpawnMonster = null!;
    [Authored] private Button _btnSpawnProp = null!;

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnSpawnMonster.OnClick.Set(static () => OpenSpawns(isMonster: true));
        _btnSpawnProp.OnClick.Set(static () => OpenSpawns(isMonster: false));
    }

    public override void OnGameStart()
    {
        base.OnGameStart();
        if (GetComponent<IngameTester>() is null) Owner.AddComponent<IngameTester>().testPlayerCharacter = OwnPlayer.Current;
    }

    private static void OpenSpawns(bool isMonster) => Global.UIManager.OpenUI<UIMonsterSpawnPopup>(false)?.Init(isMonster);
}
