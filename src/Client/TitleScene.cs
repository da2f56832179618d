using System.Numerics;
using Engine;

namespace Client;

/// <summary>What the player sees first: the title picture over the whole window.</summary>
internal sealed class TitleScene : Component
{
    private Camera _camera = null!;
    private Texture _picture = null!;

    public static void Show()
    {
        if (Assets.Load<Texture>("Title/Title") is not { } picture) throw new FileNotFoundException("The content holds no title picture.");
        var title = new SceneObject("Title");
        title.AddComponent<SpriteRenderer>().Sprite = new Sprite(picture);
        var eye = new SceneObject("Camera");
        eye.Transform.Position = new Vector3(0, 0, -10);
        var scene = eye.AddComponent<TitleScene>();
        scene._picture = picture;
        scene._camera = eye.AddComponent<Camera>();
        scene._camera.Orthographic = true;
        scene._camera.IsMain = true;
    }

    /// <summary>Fills the window whatever its shape; what does not fit lies outside.</summary>
    protected override void OnLateFrame()
    {
        var size = new Vector2(_picture.Width, _picture.Height) / 100;
        _camera.OrthographicSize = MathF.Min(size.Y, size.X * Screen.Height / Screen.Width) / 2;
    }
}
