using Engine.UI;
using OutGame;
using TBL.PlayerCreateTable;

namespace Game;

/// <summary>Where the player chooses the class of a new character, among those that he has none of yet.</summary>
public sealed partial class UICharacterCreateScene : UIScene
{
    private const int PixelLights = 10;
    private const int ShadowTexels = 2048, FewShadowTexels = 1024;
    private const int FramesPerSecond = 60;

    [Authored] private Button _introCustomizingBtn = null!;
    [Authored] private Button _gotoCharSelectBtn = null!;
    [Authored] private Button _gotoChangeAccount = null!;

    private PlayerCreate? _playerCreateTblData;

    /// <summary>The graphics settings of before, until they are given back.</summary>
    private (int ShadowResolution, int PixelLights, int TargetFrameRate)? _backup;

    private static CharacterList? Characters => Global.DataManager.CharacterList;

    /// <summary>The first class that is open and not taken; none when there is no such class.</summary>
    public eCharacterClassType FindDefaultClassType() =>
        Array.Find(PlayerCreate.Array_, static row => row.SlotOpen && !IsTaken(row.ClassType))?.ClassType ?? eCharacterClassType.None;

    /// <summary>Starts the chosen class's introduction anew.</summary>
    public void SetIntro()
    {
        StopAllRoutines();
        if (_playerCreateTblData is not null) SelectCharacter(_playerCreateTblData.ClassType);
    }

    public void SelectCharacter(eCharacterClassType classType)
    {
        _playerCreateTblData = Array.Find(PlayerCreate.Array_, row => row.ClassType == classType);
        if (_playerCreateTblData is null) return;
        SetCharButtons();
        SetStat();
        SwitchIntro(SetCharacterIntro);
    }

    public void OnClick_ChangeCharacter(eCharacterClassType classType)
    {
        if (_playerCreateTblData?.ClassType != classType) SelectCharacter(classType);
    }

    public void OnClick_Customizing()
    {
        if (_playerCreateTblData is not null) SwitchIntro(SetCustomizing);
    }

    public void OnClick_GotoCharSelect() => OnBackButton();

    /// <summary>Leaves the account, since there is no character to go back to.</summary>
    public void OnClick_ChangeAccount()
    {
        Characters?.OnDestroy();
        Global.NetworkDevice.CloseOutGameServer();
        OnBackButton();
    }

    public void OnBackButton()
    {
        if (playableDirector) playableDirector.Stop();
        Global.UIManager.CloseScene(false, true);
    }

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        SetIntro();
    }

    public override void OnExitPage(string nextpagepath)
    {
        base.OnExitPage(nextpagepath);
        Leave();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        RaiseGraphics();
        var hasCharacter = Characters is { characterList.Count: > 0 };
        _gotoCharSelectBtn.Offer(hasCharacter, OnClick_GotoCharSelect);
        _gotoChangeAccount.Offer(!hasCharacter, OnClick_ChangeAccount);
        _introCustomizingBtn.OnClick.Set(OnClick_Customizing);
        _attackPreviewBtn.OnClick.Set(OnClick_AttackPreview);
        var first = FindDefaultClassType();
        _playerCreateTblData = Array.Find(PlayerCreate.Array_, row => row.ClassType == first);
        if (_playerCreateTblData is null) ShowNothingToChoose();
        else SetIntro();
    }

    /// <summary>The scene below has a stage of its own, with its own sky.</summary>
    protected override void OnCloseComplete()
    {
        Leave();
        base.OnCloseComplete();
    }

    protected override void OnDestroyed() => Leave();

    private static bool IsTaken(eCharacterClassType classType) =>
        Characters?.characterList.Exists(character => character.class_type == classType) == true;

    private void SetCustomizing()
    {
        StopAllRoutines();
        DestroyIntro();
        Global.UIManager.OpenUIScene<UICharacterCreateCustomizingScene>()?.SelectCharacter(_playerCreateTblData!.ClassType);
    }

    private void RaiseGraphics()
    {
        _backup = (DrawQuality.ShadowResolution, DrawQuality.PixelLights, Clock.TargetFrameRate);
        // The character never stands still, so that its shadow is drawn for each picture.
        DrawQuality.ShadowResolution = DrawQuality.Index == 0 ? FewShadowTexels : Math.Max(DrawQuality.ShadowResolution, ShadowTexels);
        DrawQuality.PixelLights = Math.Max(DrawQuality.PixelLights, PixelLights);
        Clock.TargetFrameRate = FramesPerSecond;
    }

    private void Leave()
    {
        DestroyIntro();
        if (_backup is not { } backup) return;
        _backup = null;
        (DrawQuality.ShadowResolution, DrawQuality.PixelLights, Clock.TargetFrameRate) = backup;
        Clock.TimeScale = 1;
    }
}
