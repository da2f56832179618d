/*
 * Brings up the managers, texts and tables that the game's own widgets draw on, with a sky behind
 * them. Start does it all and returns the UI manager, through which exhibits open their widgets.
 * StartManagers and ReadTexts also serve alone, and Read loads further tables for exhibits that
 * need more than Start gives. The managers have to come first, because the later steps reach them
 * through Global.
 */
using Engine;
using Engine.UI;
using Game;
using Maths;
using TBL;
using UIExtension;

namespace Gallery.Widgets;

/// <summary>The game's managers over an evening sky, for pages that open the game's own widgets.</summary>
internal static class Client
{
    public static UIManager Start(Stage stage)
    {
        // With no layers the stage's camera draws nothing but its background colour.
        stage.Camera.Layers = 0;
        stage.Camera.Clear = ClearKind.Color;
        stage.Camera.Background = new Color(0.045f, 0.075f, 0.14f);
        StartManagers();
        ReadTexts();
        Read<TBL.MessagePopupTable.Loader>();
        Read<TBL.ClientOnlyTable.Loader>();
        Read<TBL.CostTable.Loader>();
        Read<TBL.ItemTable.Loader>();
        Read<TBL.ItemEnchant.Loader>();
        Read<TBL.ItemOptionOpen.Loader>();
        Read<TBL.ItemGemSocket.Loader>();
        Read<TBL.EnumStat.Loader>();
        Read<TBL.Guardian.Loader>();
        Read<TBL.LoadingTable.Loader>();
        Global.UIManager.InitLogin();
        // InitLogin comes before this, as the search needs a UIMainWidget in the scene and index 0
        // throws without one. The sky goes into the HUD layer of that widget.
        var evening = Engine.Scenes.FindComponents<UIMainWidget>()[0].GetParentLayer(EUILayer.HUD)!.Add<Image>("Evening");
        evening.Rect.Stretch();
        evening.Sprite = Assets.Load<Sprite>("UI_New/Atlas/AT_Common:Evening");
        return Global.UIManager;
    }

    public static void ReadTexts()
    {
        // The data manager reads this table itself, so StartManagers must have run before.
        Global.DataManager.ReadLoginMessageTable();
        Read<TBL.Message_UI.Loader>();
        Read<TBL.Message_MessagePopup.Loader>();
        Read<TBL.Message_Item.Loader>();
        Read<TBL.Message_NonPCName.Loader>();
        // This comes last, so that the message tables above are loaded when it runs.
        TextExtension.InitMessageTables();
    }

    /// <summary>The managers alone, for exhibits that stand in the world.</summary>
    public static void StartManagers()
    {
        // Switched off before any component is added, so it is already off when they start.
        QXLoginManager.enabled = false;
        var root = new SceneObject("Global");
        root.AddComponent<AdjustManagerSetting>();
        root.AddComponent<CaptchaManagerSetting>();
        root.AddComponent<EnvironmentSettingManagerSetting>();
        // Global goes on last, when the three settings components are already on the same object.
        root.AddComponent<Global>();
    }

    /// <summary>Reads a table of the compiled content, if it has been compiled.</summary>
    public static void Read<T>() where T : ILoader, new()
    {
        var table = new T();
        // The path holds the language, so each language has its own copy of a table. A table that
        // is not there is passed over without an error and stays unread.
        if (Assets.Load<byte[]>($"ScriptTable/{Options.Language}/{table.GetFileName()}") is { } bytes) table.ReadStream(new MemoryStream(bytes));
    }
}
