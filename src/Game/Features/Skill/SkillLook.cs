namespace Game;

/// <param name="Link">Above 0, a sign leads from the skill to the next one of its chain.</param>
internal sealed record SkillLook(string Name, string Icon, int Link)
{
    public Sprite? Sprite => Global.UIManager.GetIconSprite(Icon, true);
}
