using System.Collections;
using Engine.Timeline;
using Engine.Tweens;
using Engine.UI;

namespace Game;

// The short scene in which each class presents itself.
public sealed partial class UICharacterCreateScene
{
    private const float FadeSeconds = 0.35f;

    [Authored] private Button _attackPreviewBtn = null!;

    /// <summary>Covers the moment between two introductions.</summary>
    [Authored] private Image _curtain = null!;

    private SceneObject? _characterIntroObject;
    private TimelineDirector? playableDirector;

    /// <summary>The switch that the last choice of a class began.</summary>
    private Routine? _introSwitch;

    /// <summary>Ends the present introduction, and does something else when its last frame has been shown.</summary>
    public IEnumerator WaitCharacterCutSceneStop(Action next)
    {
        _introSwitch?.Stop();
        _introSwitch = null;
        if (playableDirector) playableDirector.Stop();
        _characterIntroObject.Show(false);
        FadeCurtain(1, 0);
        yield return Wait.EndOfFrame;
        DestroyIntro();
        next();
    }

    public void SetCharacterIntro()
    {
        if (Global.ResourceManager.LoadAsset<SceneObject>(_playerCreateTblData?.SelectVideoResourcePath, isResourceLoad: false) is not { } template) return;
        _characterIntroObject = template.Copy();
        playableDirector = _characterIntroObject.GetComponentInChildren<TimelineDirector>(includeInactive: true);
        foreach (var track in playableDirector.Live()?.Tracks ?? [])
            if (track is AudioTrack { Source: { } source }) source.Group = Global.SoundManager.effectMixerGroup;
        if (playableDirector) playableDirector.Play();
        FadeCurtain(0, FadeSeconds);
    }

    public void OnClick_AttackPreview() => ShowVideo(_playerCreateTblData?.A_VideoResourcePath);

    public void OnClick_DefencePreview() => ShowVideo(_playerCreateTblData?.B_VideoResourcePath);

    public void OnClick_FuryPreview() => ShowVideo(_playerCreateTblData?.C_VideoResourcePath);

    /// <summary>The introduction makes room for the film, and begins anew after it: two stages would look and sound like two.</summary>
    private void ShowVideo(string? path)
    {
        if (string.IsNullOrEmpty(path) || Global.UIManager.OpenUI<UIVideoPopup>(false) is not { } popup) return;
        SwitchIntro(() => StartRoutine(Begin(popup, path)));
        popup.Closed = () =>
        {
            if (!this || !ActiveAndEnabled) return;
            PlayBGM();
            SetIntro();
        };
    }

    /// <summary>The film needs the room of the introductions that were seen.</summary>
    private static IEnumerator Begin(UIVideoPopup popup, string path)
    {
        yield return Assets.FreeUnused();
        if (popup) popup.Init(path);
    }

    /// <summary>A class without a film has nothing to show.</summary>
    private void ShowPreviewButton() =>
        _attackPreviewBtn.Show(!string.IsNullOrEmpty(_playerCreateTblData?.A_VideoResourcePath));

    private void SwitchIntro(Action next) => _introSwitch = StartRoutine(WaitCharacterCutSceneStop(next));

    private void DestroyIntro()
    {
        DestroyNow(_characterIntroObject);
        (_characterIntroObject, playableDirector) = (null, null);
    }

    private void FadeCurtain(float alpha, float seconds)
    {
        if (_curtain) TweenAlpha.Begin(_curtain.Owner, seconds, alpha);
    }
}
