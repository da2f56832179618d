using Engine.UI;

namespace Game;

/// <summary>Plays a film in a window, such as that of a class before it is chosen.</summary>
public sealed partial class UIVideoPopup : UIPopup
{
    /// <summary>Where the film's template is put.</summary>
    [Authored] private Rect _previewPos = null!;
    private SceneObject? _previewVideoPlayer;

    /// <summary>Called when nobody watches any more.</summary>
    public Action? Closed { get; set; }

    /// <param name="path">Of a template with a <see cref="UIVideoPlayer"/>.</param>
    public void Init(string path)
    {
        if (Global.ResourceManager.LoadAsset<SceneObject>(path, false) is not { } template)
        {
            Log.Error($"There is no video {path}.");
            OnClose(true);
            return;
        }
        _previewVideoPlayer = template.Copy(_previewPos.Live() ?? Rect);
        if (_previewVideoPlayer.GetComponent<UIVideoPlayer>() is not { } player) return;
        player.Volume = Global.SoundManager is { } sound ? sound.EffectVolume * 0.01f : 1;
        player.OnClose = OnTapExit;
    }

    public void OnTapExit()
    {
        if (_previewVideoPlayer) EngineObject.Destroy(_previewVideoPlayer);
        _previewVideoPlayer = null;
        OnClose(true);
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        Closed?.Invoke();
        // A film's figures, surfaces and music are shown nowhere else for now.
        Assets.FreeUnused();
    }
}
