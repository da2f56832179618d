/*
 * Plays a looping film on a panel, with a caption for the time. The player sits on the same object
 * as the image, and Film carries its picture and time over in each frame.
 */
using Engine;
using Engine.UI;
using Gallery.UI;

namespace Gallery.Motion;

[Exhibit("video", "A film made from a still picture, with its sound")]
internal static class Videos
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 180, 60, 920, 600);
        var image = panel.Add<RawImage>("Film");
        image.Rect.SetSize(new System.Numerics.Vector2(840, 472));
        image.Rect.AnchoredPosition = new System.Numerics.Vector2(0, 20);
        var player = image.Owner.AddComponent<VideoPlayer>();
        player.Clip = Assets.Load<VideoClip>("Videos/Title");
        player.Loop = true;
        player.Play();
        var time = page.Write("Caption", "", 40, 546, 300, panel);
        // Film has no references until Show is called, so it is added last, when all three exist.
        image.Owner.AddComponent<Film>().Show(player, image, time);
    }
}
