namespace Game;

/// <summary>The phone's own keyboard. It writes to an object of this name.</summary>
public sealed partial class AndroidKeyboard : Component
{
    private static AndroidKeyboard? _instance;

    public static AndroidKeyboard Instance
    {
        get
        {
            if (_instance == null) _instance = Scenes.FindComponent<AndroidKeyboard>() ?? new SceneObject(nameof(AndroidKeyboard)).AddComponent<AndroidKeyboard>();
            return _instance;
        }
    }

    /// <summary>Hears every change of the text until the next field is opened.</summary>
    public event Action<string>? OnStringValueChange;

    /// <param name="ispasswordtype">Not 0 to hide what is typed.</param>
    public void Open(Action<string> StringValueChangedelegate, string msg, int ispasswordtype)
    {
        OnStringValueChange = StringValueChangedelegate;
        Global.LoginManager.Phone.OpenKeyboard(msg, ispasswordtype != 0);
    }

    public void OnValueChange(string msg) => OnStringValueChange?.Invoke(msg);
}
