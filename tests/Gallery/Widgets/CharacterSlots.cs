using System.Numerics;
using Engine;
using Engine.UI;
using Game;
using Gallery.Bodies;
using Gallery.UI;

namespace Gallery.Widgets;

[Exhibit("character-slot", "A character inside a page: drag it to turn it, tap it to be greeted")]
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
        camera.Layers = 1;
        camera.Target = new RenderTexture(Screen.Width, Screen.Height);

        var picture = page.Root.Add<RawImage>("Character");
        picture.Rect.Stretch();
        picture.Texture = camera.Target;
        picture.Material = Assets.Load<Material>("UI_New/Widgets/CameraPicture");
        picture.Owner.Layer = (int)eObjectLayer.Ground;
        picture.Owner.AddComponent<SlotHandle>().Slot = slot;

        page.Add("Panel", 40, 60, 260, 470);
        page.Write("Title", "Who are you?", 64, 84, 220);
        for (var i = 0; i < Wardrobe.Players.Length; i++)
        {
            var path = Wardrobe.Players[i];
            if (Cast.Engage(path, Vector3.Zero, yaw: 0) is not { } body) return;
            body.Owner.SetActive(false);
            var choice = Page.Label(page.Add("ButtonSecondary", 64, 136 + i * 60, 212, 50), "Label", Path.GetFileName(path));
            choice.GetComponent<Button>()!.OnClick.Set(() => Show(slot, body));
            if (i == 0) Show(slot, body);
        }
    }

    private static void Show(CharacterUISlot slot, ActorObject body)
    {
        if (slot.CharacterUISlotData!.ActorObj is { } shown && shown) shown.Owner.SetActive(false);
        slot.Initialize(Vector2.Zero, Vector3.Zero);
        slot.Init(body, 0);
        body._animationModule!.SetAnimatorTrigger(CharacterAnimatorHash.CreateIn);
    }
}
