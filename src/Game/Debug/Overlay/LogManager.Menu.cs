/*
 * Lays out the developers' buttons and carries out what they do. DrawMenuButtonGUI makes the place
 * and position of the first button, and each button drawn moves both on by reference. Handlers of
 * OnDrawExtraMenuGUI get the same two, so their buttons follow the built-in ones and the log
 * controls come after them. The skill tests have a row of their own that starts at RowLeft.
 */
using System.Drawing;
using Color = Maths.Color;

namespace Game;

// The menu at the right edge. Others add their buttons to it.
public sealed partial class LogManager
{
    /// <summary>
    /// Step is ButtonHeight plus Gap and has to change with them, while RowStep leaves 20 between
    /// the buttons of a row.
    /// </summary>
    private const int ButtonWidth = 110, ButtonHeight = 50, Step = 60, RowStep = 130, Top = 10, RowLeft = 250, Gap = 10;

    private readonly GuiStyle _listStyle = new() { Padding = new Engine.UI.Padding(10) };
    /// <summary>
    /// Remembers which step the time scale button has reached.
    /// </summary>
    private TIME_SCALE_TYPE _typeScaleType;
    /// <summary>
    /// Made at the first draw, when its slot is known.
    /// </summary>
    private GuiDropDown? _logTypeComboBox;

    public bool IsShowingMenuButtons { get; set; }

    private static int MenuLeft => Screen.Width - ButtonWidth - Gap;

    /// <summary>The place of the menu's next button; a full column goes on further left.</summary>
    public RectangleF GetNextButtonRect(ref RectangleF buttonRect, ref int buttonPosition, bool forceMoveColumn)
    {
        buttonRect.Y = Top + buttonPosition * Step;
        buttonPosition++;
        // On a screen 720 high, position 11 ends exactly at 720 and still fits; position 12 would
        // end at 780, so it moves one column left to the top, and the next button gets position 1.
        if (!forceMoveColumn && buttonRect.Bottom <= Screen.Height) return buttonRect;
        buttonRect.X -= ButtonWidth + Gap;
        buttonRect.Y = Top;
        buttonPosition = 1;
        return buttonRect;
    }

    /// <summary>As <see cref="GetNextButtonRect"/>, for the row at the top; a full row goes on below.</summary>
    public RectangleF GetNextButtonRect_horizontal(ref RectangleF buttonRect, ref int buttonPosition, bool forceMoveRow)
    {
        // Position 0 lies at 250 and 1 at 380. On a width of 1280, position 7 ends at 1270 and
        // fits, and 8 wraps to 250, one row of 60 lower.
        buttonRect.X = RowLeft + buttonPosition * RowStep;
        buttonPosition++;
        if (!forceMoveRow && buttonRect.Right <= Screen.Width) return buttonRect;
        buttonRect.X = RowLeft;
        buttonRect.Y += ButtonHeight + Gap;
        buttonPosition = 1;
        return buttonRect;
    }

    private void DrawMenuButtonGUI()
    {
        var place = new RectangleF(MenuLeft, Top, ButtonWidth, ButtonHeight);
        // Starts at 1 because the button that shows or hides the menu takes the topmost place.
        var position = 1;
        if (Gui.Button(place, IsShowingMenuButtons ? "Hide Menu" : "Show Menu")) IsShowingMenuButtons = !IsShowingMenuButtons;
        if (!IsShowingMenuButtons) return;
        DrawExtraMenuGUI(ref place, ref position);
        if (Setting.showLogInfo) DrawLogControlGUI(ref place, ref position);
    }

    private void DrawSkillTestButtonGUI()
    {
        var place = new RectangleF(RowLeft, Top, ButtonWidth, ButtonHeight);
        var position = 0;
        Setting.OnDrawSkillTestGUI?.Invoke(ref place, ref position);
    }

    private void DrawExtraMenuGUI(ref RectangleF place, ref int position)
    {
        var game = Global.GameManager;
        // The label names what a press will do: any quality but 0 falls to 0, and 0 rises to 1.
        if (Button(ref place, ref position, game.GraphicQuality != 0 ? "Set Low\nGraphic Quality" : "Set High\nGraphic Quality"))
        {
            Global.DisableHighGraphicQuality = false;
            game.GraphicQuality = game.GraphicQuality != 0 ? 0 : 1;
        }
        // Here the label names the present state; presses go from 0 to 1, to 2 and back to 0.
        if (Button(ref place, ref position, Clock.VerticalSyncCount switch { 2 => "Every Second\nV Blank", 1 => "Every\nV Blank", _ => "Don't Sync" }))
            Clock.VerticalSyncCount = (Clock.VerticalSyncCount + 1) % 3;
        if (Button(ref place, ref position, $"Time Scale\nx{Clock.TimeScale:F1}"))
        {
            // Chosen by the step before the press: SINGLE_SPEED leads to 0.5, HALF_SPEED to 0.1,
            // and others back to 1. Only then does the step move on, so the order matters.
            Clock.TimeScale = _typeScaleType switch { TIME_SCALE_TYPE.SINGLE_SPEED => 0.5f, TIME_SCALE_TYPE.HALF_SPEED => 0.1f, _ => 1 };
            _typeScaleType = (TIME_SCALE_TYPE)(((int)_typeScaleType + 1) % (int)TIME_SCALE_TYPE.MAX_INDEX);
        }
        if (Button(ref place, ref position, Setting.showDetailBattleInfo ? "Hide Detail\nBattle Info." : "Show Detail\nBattle Info."))
            Setting.showDetailBattleInfo = !Setting.showDetailBattleInfo;
        if (Button(ref place, ref position, "Close Game\nConnection")) Global.ChatManager?.FinalizePublicChannelSession();
        Setting.OnDrawExtraMenuGUI?.Invoke(ref place, ref position);
    }

    private void DrawLogControlGUI(ref RectangleF place, ref int position)
    {
        if (Button(ref place, ref position, "CLEAR LOG")) InitializeTypeLogs();
        // Begins a new column even if this one has room.
        var slot = GetNextButtonRect(ref place, ref position, forceMoveColumn: true);
        // Widened to the left only: X at 1000 with a width of 110 becomes 980 with 130, and the
        // right edge stays at 1110.
        slot = new RectangleF(slot.X - 20, slot.Y, slot.Width + 20, _listStyle.LineHeight + _listStyle.Padding.Top + _listStyle.Padding.Bottom);
        // The entries follow the enum from HIDE on, without MAX_INDEX, so an entry's index is its
        // LOG_TYPE number. The casts below rely on that.
        _logTypeComboBox ??= new GuiDropDown(
            slot, [.. Enum.GetValues<LOG_TYPE>().Where(type => type != LOG_TYPE.MAX_INDEX).Select(type => $"{type} LOG")], null, _listStyle);
        // Renewed at each draw, because the slot moves with the screen's size and the number of
        // buttons before it.
        _logTypeComboBox.Area = slot;
        _logTypeComboBox.Selected = (int)LogDisplayType;
        Gui.Tint = ColorOf(LogDisplayType);
        LogDisplayType = (LOG_TYPE)_logTypeComboBox.Draw();
        // Set back, or what is drawn afterwards would keep the list's colour.
        Gui.Tint = Color.White;
    }

    private bool Button(ref RectangleF place, ref int position, string text) =>
        Gui.Button(GetNextButtonRect(ref place, ref position, forceMoveColumn: false), text);
}
