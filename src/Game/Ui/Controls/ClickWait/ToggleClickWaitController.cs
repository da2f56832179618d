using Engine.UI;

namespace Game;

public sealed partial class ToggleClickWaitController : ClickWaitController<Toggle>;
