/*
 * Shows a character that the slot's own camera draws into a texture, which a picture on the page
 * displays beside a list of buttons. Build makes a body for each player up front and keeps it
 * inactive, and a button's click hands its body to Show. Show swaps the body in the slot and
 * starts its entrance. Without the slot template only the empty page appears, and a body that
 * cannot be made ends the list at that point.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using Game;
using Gallery.Bodies;
using Gallery.UI;

namespace Gallery.Widgets;

[Exhibit("character-slot", "A character in its place on a page: drag it to turn it, tap it to be greeted")]
internal static class CharacterSlots
{
    public static void Build(Stage stage)
    {
        Client.StartManagers();
        Global.IsInGame = true;
        var page = new Page(stage);
        if (Assets.Load<SceneObject>("UI_New/Widgets/CharacterSlot") is not { } template) return;
        var slot = template.Copy().GetComponent<CharacterUISlot>()!;
        var camera = slot._Camera!;
        slot._useReflect = true;
        // Only bit 0 of the mask is set, so this camera leaves out layer 5, which is the one that
        // the page's camera draws.
        camera.Layers = 1;
        // Multiplying first keeps the whole-number division close: a height of 720 gives 1280,
        // whereas 16 / 9 alone would be 1.
        camera.Target = new RenderTexture(Screen.Height * 16 / 9, Screen.Height);

        var screen = page.Add("Page", 0, 0).Stretch();
        Page.Label(screen, "Header/Title", "Who are you?");
        var figure = (Rect)screen.Find("Body/Figure")!;
        figure.Owner.SetActive(true);
        figure.Find("Picture")!.GetComponent<RawImage>()!.Texture = camera.Target;
        figure.Owner.AddComponent<SlotHandle>().Slot = slot;
        var names = (Rect)screen.Find("Body/Content")!;
        for (var i = 0; i < Wardrobe.Players.Length; i++)
        {
            var path = Wardrobe.Players[i];
            if (Cast.Engage(path, Vector3.Zero, yaw: 0) is not { } body) return;
            body.Owner.SetActive(false);
            var choice = Page.Label(page.Add("ButtonSecondary", 0, 0, names), "Label", Path.GetFileName(path));
            choice.GetComponent<Button>()!.OnClick.Set(() => Show(slot, body));
            if (i == 0) Show(slot, body);
        }
    }

    private static void Show(CharacterUISlot slot, ActorObject body)
    {
        // The old body is switched off while the slot's data still names it, before Init brings in
        // the new one. Choosing the character already shown also switches it off and hands it to
        // Init again.
        if (slot.CharacterUISlotData!.ActorObj is { } shown && shown) shown.Owner.SetActive(false);
        slot.Initialize(Vector2.Zero, Vector3.Zero);
        slot.Init(body, 0);
        body._animationModule!.SetAnimatorTrigger(CharacterAnimatorHash.CreateIn);
    }
}
