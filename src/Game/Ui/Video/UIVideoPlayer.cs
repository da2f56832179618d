using System.Numerics;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A film in a frame, with captions and a button that takes the whole of it away.</summary>
public sealed partial class UIVideoPlayer : UIComponent
{
    [Authored] private VideoClip? _videoClip;

    /// <summary>Is played in place of a clip.</summary>
    [Authored] private FilmStage? _stage;
    [Authored] private CaptionData?[] _captions = [];
    [Authored] private bool _playOnEnable;
    [Authored] private bool _looping;
    [Authored] private int _captionFontSize = 28;
    [Authored] private VideoPlayer _videoPlayer = null!;
    [Authored] private RawImage? _videoImage;
    [Authored] private Image? _captionBG;
    [Authored] private TextGraphic _captionText = null!;
    [Authored] private Button? _exitBtn;
    private RenderTexture? _renderTexture;
    private FilmStage? _played;
    private CaptionData? _shownCaption;
    private bool _isStart;

    /// <summary>Called when the object is gone, whoever took it away.</summary>
    public Action? OnClose { get; set; }

    /// <summary>Of the film's own sound, 0 to 1.</summary>
    public float Volume
    {
        get => _videoPlayer ? _videoPlayer.Volume : 0;
        set
        {
            _videoPlayer.Volume = value;
        }
    }

    private bool IsPlaying => _played ? _played.IsPlaying : _videoPlayer && _videoPlayer.IsPlaying;

    private double Time => _played ? _played.Time : _videoPlayer.Time;

    public void Play()
    {
        PreparePlayer();
        if (_stage)
        {
            Clear();
            _played = _stage.Copy();
            _played.Play(_renderTexture!);
            return;
        }
        if (_videoPlayer == null) return;
        _videoPlayer.Time = 0;
        _videoPlayer.Play();
    }

    public void PreparePlayer()
    {
        VideoPicture.Release(ref _renderTexture, _videoPlayer, _videoImage);
        _renderTexture = VideoPicture.Connect(_videoPlayer, _videoImage, (int)Rect.Width, (int)Rect.Height, VideoFit.Stretch);
        _videoPlayer.Clip = _videoClip;
        _captionText.FontSize = _captionFontSize;
    }

    public void Stop()
    {
        _videoPlayer.Stop();
        Clear();
    }

    public void OnClick_Exit()
    {
        Stop();
        Transform.SetParent(null);
        EngineObject.DestroyNow(Owner);
    }

    /// <summary>
    /// The caption at a moment of the film, none when there is none: of several the one that began last, and of those that began together
    /// the first.
    /// </summary>
    internal static CaptionData? FindCaption(IEnumerable<CaptionData?> captions, double time)
    {
        CaptionData? found = null;
        foreach (var caption in captions)
            if (caption is not null && caption.Covers(time) && (found is null || caption._time > found._time)) found = caption;
        return found;
    }

    protected override void OnCreated()
    {
        if (_exitBtn) _exitBtn.OnClick.Set(OnClick_Exit);
        _videoPlayer.Prepare();
        Write("");
    }

    protected override void OnEnabled()
    {
        _isStart = true;
        _videoPlayer.Loop = _looping;
    }

    protected override void OnFrame()
    {
        // Who has fallen on a stage does not get up for the next showing: it is set up anew.
        if (_playOnEnable && _isStart || _looping && _played is { IsPlaying: false }) Play();
        _isStart = false;
        var isPlaying = IsPlaying;
        Show(isPlaying ? FindCaption(_captions, Time) : null);
        if (_videoImage) _videoImage.Color = isPlaying ? Color.White : Color.Black;
    }

    protected override void OnDestroyed()
    {
        Clear();
        VideoPicture.Release(ref _renderTexture, _videoPlayer, _videoImage);
        OnClose?.Invoke();
    }

    /// <summary>The sky of a stage goes at once, or it would take that of the next one along.</summary>
    private void Clear()
    {
        if (_played)
        {
            _played.Owner.SetActive(false);
            EngineObject.Destroy(_played.Owner);
        }
        _played = null;
    }

    private void Show(CaptionData? caption)
    {
        if (ReferenceEquals(_shownCaption, caption)) return;
        _shownCaption = caption;
        Write(caption is null ? "" : TextExtension.GetMessageText(caption._messageIndex));
    }

    /// <summary>The background reaches as high as its text.</summary>
    private void Write(string text)
    {
        if (_captionText == null) return;
        _captionText.Text = text;
        if (_captionBG) _captionBG.Rect.OffsetMax = new Vector2(_captionBG.Rect.OffsetMax.X, text.Length == 0 ? 0 : _captionText.PreferredHeight);
    }
}
