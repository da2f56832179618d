namespace Engine;

/// <summary>Shows the pictures of a clip. They are unpacked beside the game, so a picture may come a frame late.</summary>
internal sealed class VideoScreen
{
    private readonly VideoClip _clip;
    private readonly RenderTexture? _target;
    private readonly VideoFit _fit;
    private readonly Texture _picture;
    private readonly byte[] _pixels;
    private Task<DecodedPicture>? _unpacking;
    private int _wanted = -1;

    public VideoScreen(VideoClip clip, RenderTexture? target, VideoFit fit)
    {
        (_clip, _target, _fit) = (clip, target, fit);
        var height = target != null && fit == VideoFit.Width ? Math.Max(1, clip.Width * target.Height / target.Width) : clip.Height;
        _pixels = new byte[clip.Width * height * 4];
        // Bars are black, not clear.
        for (var i = 3; i < _pixels.Length; i += 4) _pixels[i] = 255;
        _picture = new Texture(clip.Width, height) { Name = clip.Name };
    }

    /// <summary>Null until the first picture is there.</summary>
    public Texture? Texture { get; private set; }

    public bool Shows(VideoClip clip, RenderTexture? target, VideoFit fit) => _clip == clip && _target == target && _fit == fit;

    public void Show(double time)
    {
        if (_unpacking is { IsCompleted: true }) Take();
        var wanted = Math.Clamp((int)(time * _clip.FrameRate), 0, _clip.FrameCount - 1);
        if (_unpacking is not null || wanted == _wanted) return;
        _wanted = wanted;
        _unpacking = Task.Run(() => _clip.Decode(wanted));
    }

    private void Take()
    {
        var unpacked = _unpacking!;
        _unpacking = null;
        if (!unpacked.IsCompletedSuccessfully)
        {
            Log.Warning($"{_clip.Name}: a picture is damaged: {unpacked.Exception?.InnerException?.Message}");
            return;
        }
        using (var picture = unpacked.Result) Place(picture.Pixels);
        _picture.SetPixels(_pixels);
        Texture = _picture;
        if (_target != null) _picture.DrawTo(_target);
    }

    /// <summary>Puts the picture's middle onto the screen's; what is higher is cut off, what is lower leaves bars.</summary>
    private void Place(ReadOnlySpan<byte> picture)
    {
        var row = _clip.Width * 4;
        var above = (_picture.Height - _clip.Height) / 2;
        var rows = Math.Min(_picture.Height, _clip.Height);
        picture.Slice(Math.Max(0, -above) * row, rows * row).CopyTo(_pixels.AsSpan(Math.Max(0, above) * row));
    }
}
