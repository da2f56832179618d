using System.Collections;
using Engine.UI;

namespace Game;

internal static class InputFieldExtension
{
    /// <summary>
    /// Has the text checked once the player is done with it. The press by which he leaves the field does its work first: it may replace the text, close
    /// the window, or check the same.
    /// </summary>
    public static void CheckWhenWritten(this InputField field, Action<string> check) => field.OnEndEdit.Set(text =>
    {
        if (field.ActiveAndEnabled) field.StartRoutine(CheckAfterPress(field, text, check));
    });

    private static IEnumerator CheckAfterPress(InputField field, string text, Action<string> check)
    {
        while (Input.Held(MouseButton.Left)) yield return null;
        if (field.Text == text && !Global.UIManager.HasMsgPopup) check(text);
    }
}
