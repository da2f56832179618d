using System.Globalization;
using DB;

namespace Game;

// What stays from one start to the next lies in a file for each character.
public sealed partial class ChatManager
{
    private const double SecondsBetweenSaves = 1;

    private (string Path, ChatContainer Container)? _unsaved;
    private double _savedAt = double.MinValue;

    /// <summary>Lines to send at a press, by their place.</summary>
    public Dictionary<int, string> MacroList => Container.MacroList;

    /// <summary>Read when it is first needed: whispers may come before the character has entered the world.</summary>
    private ChatContainer Container
    {
        get
        {
            var (memory, owner) = (Memory, RecordHost.Player.character_uid);
            if (memory.Container != null && memory.Owner == owner) return memory.Container;
            WriteUnsaved();
            memory.Owner = owner;
            return memory.Container = ChatFile.Read(GetChatContainerPath());
        }
    }

    public string GetChatContainerPath() =>
        Path.Combine(Device.DataFolder, RecordHost.Player.character_uid.ToString(CultureInfo.InvariantCulture) + ".dat");

    /// <summary>Reads what the character said and heard before.</summary>
    public void LoadChatContainer() => _ = Container;

    /// <summary>Has everything written soon, however often it is called.</summary>
    public void SaveChatContainer()
    {
        if (RecordHost.Player.character_uid != 0) _unsaved = (GetChatContainerPath(), Container);
    }

    /// <summary>Which kinds of lines the tab of all kinds counts as read.</summary>
    public bool[] GetChatOption() => Container.allChatToggleOption;

    public void SetChatOption(bool[] setOption)
    {
        setOption.CopyTo(Container.allChatToggleOption, 0);
        SaveChatContainer();
    }

    public override void OnAppPause(bool paused) => WriteUnsaved();

    public override void OnAppEnd() => WriteUnsaved();

    private void WriteInTime()
    {
        if (_unsaved != null && Clock.RealTime - _savedAt >= SecondsBetweenSaves) WriteUnsaved();
    }

    private void WriteUnsaved()
    {
        if (_unsaved is not var (path, container)) return;
        (_unsaved, _savedAt) = (null, Clock.RealTime);
        try
        {
            ChatFile.Write(path, container);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The next words try again.
            Log.Error($"What was said cannot be kept: {error.Message}");
        }
    }
}
