using Engine.UI;
using static Game.EnvironmentSettingManager;

namespace Game;

/// <summary>
/// The options. The ways back keep what was changed, and a page that is taken away otherwise leaves everything as it was.
/// </summary>
public sealed partial class UIEnvironmentScene : UIScene
{
    private const int FirstTab = 3, AskForFastest = 9000100, Fastest = 2;

    [Authored] private Toggle[] _tabs = [];
    [Authored] private SceneObject[] _contents = [];
    [Authored] private OptionRow _preset = null!;

    /// <summary>In the order of <see cref="GraphicsQuality"/>, as the sounds are in that of <see cref="Sound"/>.</summary>
    [Authored] private OptionRow[] _graphics = [];
    [Authored] private VolumeRow[] _sounds = [];
    [Authored] private GamePlayRow[] _gamePlay = [];

    /// <summary>Messages to the device.</summary>
    [Authored] private OptionRow _push = null!;

    private OptionEdits Options { get; set; } = null!;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Options = new OptionEdits();
        Header?.SetSceneBackEvent(() => Leave(isKey: false));
        _preset.Init((int)Options.Preset, OnPreset);
        foreach (var quality in Enum.GetValues<GraphicsQuality>()) _graphics[(int)quality].Init(Options.GetGraphicsQuality(quality), value => OnGraphics(quality, value));
        foreach (var kind in Enum.GetValues<Sound>()) _sounds[(int)kind].Init(Options, kind);
        foreach (var choice in _gamePlay) choice.row.Init(Options.GetGamePlay(choice.option), value => Options.SetGamePlay(choice.option, value));
        _push.Owner.SetActive(Global.FirebaseManager.Platform.Lacks is null);
        _push.Init(0, OnPush);
        InitPushToggle([]);
        InitAccount();
        foreach (var (index, tab) in _tabs.Index()) tab.OnValueChanged.Set(isOn => ShowTab(isOn, index));
        _tabs[FirstTab].SetForced(true);
    }

    /// <summary>Keeps the options.</summary>
    public void OnBackButton() => Leave(isKey: true);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.ChangePushOption, InitPushToggle);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Global.EventTriggerManager?.Hear(false, QXEventTriggerType.ChangePushOption, InitPushToggle);
        if (Global.EnvironmentSettingManager is not null) OptionEdits.Drop();
    }

    private void Leave(bool isKey)
    {
        Options.Apply();
        Global.UIManager.CloseScene(isKey, true);
    }

    private void ShowTab(bool isOn, int index)
    {
        if (!isOn) return;
        foreach (var (place, content) in _contents.Index()) content.SetActive(place == index);
    }

    /// <summary>Every preset but the player's own choice stands for one value of all four options.</summary>
    private void OnPreset(int preset)
    {
        Options.Preset = (GraphicsQualityAll)preset;
        if (preset >= (int)GraphicsQualityAll.Custom) return;
        foreach (var quality in Enum.GetValues<GraphicsQuality>())
        {
            Options.SetGraphicsQuality(quality, preset);
            _graphics[(int)quality].Show(preset);
        }
    }

    private void OnGraphics(GraphicsQuality quality, int value)
    {
        var before = Options.GetGraphicsQuality(quality);
        Options.SetGraphicsQuality(quality, value);
        Options.Preset = GraphicsQualityAll.Custom;
        _preset.Show((int)GraphicsQualityAll.Custom);
        if (quality == GraphicsQuality.FrameRate && value == Fastest) Global.UIManager.OpenMsgPopup(AskForFastest, () => TakeBackFastest(before));
    }

    private void TakeBackFastest(int before)
    {
        if (!this) return;
        Options.SetGraphicsQuality(GraphicsQuality.FrameRate, before);
        _graphics[(int)GraphicsQuality.FrameRate].Show(before);
    }

    private void InitPushToggle(object[] args) => _push.Show(Global.FirebaseManager.Platform.RegistersForMessages ? 1 : 0);

    /// <summary>The service keeps this one, and tells when it is done. Until then, and when it refuses, it is as it was.</summary>
    private void OnPush(int value)
    {
        if (value == 1 == Global.FirebaseManager.Platform.RegistersForMessages) return;
        Global.FirebaseManager.ChangePushOption();
        InitPushToggle([]);
    }
}
