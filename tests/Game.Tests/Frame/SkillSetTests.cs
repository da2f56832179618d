using DB;
using Engine.UI;

namespace Game.Tests.Frame;

/// <summary>Choosing what a character uses by itself, on the shipped page and with the real service. It has two places.</summary>
public sealed class SkillSetTests : ProgramHost
{
    public SkillSetTests() : base("--level", "30", "--zone", "1101") { }

    private static List<int> Kept => AutoSkillSets.Of(eSkillAutoSetType.PVE);

    private static List<UISkillEquipSlot> Places => Scenes.FindComponents<UISkillEquipSlot>();

    private static Button Save => Scenes.FindComponents<Button>().Find(button => button.Name == "BtnSave")!;

    [Fact]
    public void Sets_are_filled_kept_and_given_up()
    {
        WaitForSignIn();
        SignIn();
        EnterField();
        var page = Global.UIManager.OpenUIScene<UISkillPage>()!;
        FramesUntil(() => page.OpenState == EUIOpenState.Opened);
        Choose();
        Tap(0);
        Keep();
        Assert.Empty(Kept);
        // A look into the shop leaves the skill chosen for which one looks for a place.
        var sets = Scenes.FindComponent<UISkillEquip>()!;
        sets.SetSelectSkillID(102);
        page.ForceHide();
        page.RestoreFromForceHidden();
        Assert.Equal(102, sets.SelectSkillID);
        Press("BtnFill");
        Keep();
        // The second skill of a chain comes right behind the first.
        Assert.Equal([101, 102], Kept);

        // It goes with it, too.
        Tap(0);
        Assert.All(Places, place => Assert.True(place.IsEmpty));
        page.OnEvent_BackButton();
        Press("BtnLeft");
        FramesUntil(() => !page.IsEquipSkil);
        Assert.Equal([101, 102], Kept);

        // The service knows better how many places there are, and what it refuses is still to be saved.
        RecordHost.Player.vipInfo.level = 3;
        Choose();
        Press("BtnFill");
        Press("BtnSave");
        FramesUntil(() => Global.UIManager.HasMsgPopup);
        Assert.True(Save.Interactable);
        Assert.Equal([101, 102], Kept);

        // A boss that comes closes the page, too, and is fought with what was learnt.
        var buttons = Own.PlayerController!.Skills;
        buttons.Clear();
        Global.UIManager.MoveTopUI();
        Assert.NotEmpty(buttons);

        // Nobody fights by himself where he arrives because this page was open when he left.
        var ingame = Global.GameManager.IngameSetting;
        ingame.AutoBattleMode = eAutoModeType.AutoSkill;
        page = Global.UIManager.OpenUIScene<UISkillPage>()!;
        FramesUntil(() => page.OpenState == EUIOpenState.Opened);
        Assert.Equal(eAutoModeType.ManualSkill, ingame.AutoBattleMode);
        ingame.AutoBattleMode = eAutoModeType.None;
        Global.UIManager.Destroy(false);
        Frames(2);
        Assert.Equal((false, eAutoModeType.None), ((bool)page, ingame.AutoBattleMode));
    }

    private static void Tap(int place) => Places[place].GetComponent<Button>()!.OnClick.Invoke();

    private void Choose()
    {
        Press("BtnSets");
        Frames(10);
    }

    private void Keep()
    {
        Assert.True(Save.Interactable);
        Press("BtnSave");
        FramesUntil(() => !Save.Interactable);
    }
}
