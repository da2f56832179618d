using System.Numerics;
using Engine.Backend.Null;
using Engine.UI;
using Game.Tests.Frame;

namespace Game.Tests.Login;

/// <summary>A new player, who has no character yet and plays with the pointer.</summary>
public abstract class RoadHost : ProgramHost
{
    private const int FramesToSettle = 45;

    private static readonly string[] s_waysOn = ["BtnStart", "BtnRight", "BtnEnter", "BtnNext", "BtnCreate", "BtnSkip"];

    protected RoadHost() => Global.LoginManager.SaveDevelopId("mira");

    /// <summary>The texts of all messages that are open.</summary>
    protected static string[] Messages =>
    [
        .. Scenes.FindComponents<TextGraphic>().Where(text => text.Name == "Text" && text.GetComponentInParent<UIMsgPopupBase>()).Select(text => text.Text),
    ];

    protected static bool Offers(string button) => Find(button) != null && !Global.UIManager.IsNetworkCommunicationProgress();

    /// <summary>Waits for a button and clicks where it is, so that whatever lies over it gets the click.</summary>
    protected void Click(string button)
    {
        FramesUntil(() => Offers(button));
        Frames(FramesToSettle);
        // A film may have ended meanwhile.
        if (Find(button)?.Transform is not { } found) return;
        var rect = (Rect)found;
        var place = Rect.ToScreen(rect.ToWorld(new Vector3(rect.Center, 0)), rect.GetComponentInParent<Canvas>()!.Root.Camera);
        var window = (NullWindow)Host.Settings.Window;
        window.MousePosition = new Vector2(place.X, Screen.Height - place.Y);
        window.Press(MouseButton.Left);
        Frames(1);
        window.Release(MouseButton.Left);
        Frames(1);
    }

    private void GiveName(string name)
    {
        Scenes.FindComponent<UICreateNickNamePopup>()!.GetComponentInChildren<InputField>()!.Text = name;
        Click("BtnRight");
    }

    /// <summary>Takes the way on that each screen offers, whether the service has kept the character or not.</summary>
    protected void GoOnUntil(Func<bool> isThere)
    {
        var end = DateTime.UtcNow.AddMinutes(3);
        while (!isThere())
        {
            Assert.True(DateTime.UtcNow < end && Messages is [], $"The way ends at {Global.UIManager.GetCurScene()}: {string.Join(" ", Messages)}");
            if (Offers("BtnDice")) GiveName("Wick");
            else if (s_waysOn.FirstOrDefault(Offers) is { } button) Click(button);
            else Frames(1);
        }
    }

    /// <summary>Of several, the one that came last.</summary>
    private static Button? Find(string button) => Scenes.FindComponents<Button>().FindLast(found => found.Name == button);
}
