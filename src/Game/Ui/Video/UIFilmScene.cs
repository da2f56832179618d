using Engine.UI;

namespace Game;

/// <summary>Plays a film over the whole window and closes with its end, by the button to skip or by the back key.</summary>
public abstract partial class UIFilmScene : UIScene
{
    [Authored] private RawImage _videoImage = null!;
    [Authored] private VideoPlayer _videoPlayer = null!;
    [Authored] private Button _skip_btn = null!;
    private RenderTexture? _renderTexture;
    private bool _isPlay;

    public override void OnLateUpdate(float deltaTime)
    {
        base.OnLateUpdate(deltaTime);
        if (_isPlay && !(_videoPlayer && _videoPlayer.IsPlaying)) CloseCurrent();
    }

    /// <summary>The back key and the button to skip.</summary>
    public void CloseCurrent() => Global.UIManager.CloseScene(false, false);

    public override void OnClose(bool RightNow)
    {
        base.OnClose(RightNow);
        Release();
    }

    /// <summary>Plays a film as loud as the player likes his music. Without one the screen closes with the next frame.</summary>
    protected void Play(VideoClip? clip)
    {
        Release();
        _renderTexture = VideoPicture.Connect(_videoPlayer, _videoImage, Screen.Width, Screen.Height, VideoFit.Width);
        if (_videoPlayer)
        {
            _videoPlayer.Clip = clip;
            _videoPlayer.Time = 0;
            _videoPlayer.Volume = VideoPicture.MusicVolume;
            _videoPlayer.Play();
        }
        _isPlay = true;
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _skip_btn.OnClick.Set(CloseCurrent);
    }

    protected override void OnDestroyed() => Release();

    private void Release() => VideoPicture.Release(ref _renderTexture, _videoPlayer, _videoImage);
}
