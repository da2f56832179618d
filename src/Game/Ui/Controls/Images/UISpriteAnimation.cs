/*
 * Steps an image through spriteList whenever the time gathered in OnFrame reaches intervalTime,
 * and wraps at the end. StartAnimation copies in another list and interval and begins again at the
 * first sprite. Without an image or sprites at creation the component turns itself off, and
 * StartAnimation turns it on again.
 */
using Engine.UI;

namespace Game;

/// <summary>Shows sprites one after the other, again and again.</summary>
public sealed partial class UISpriteAnimation : UIComponent
{
    public Image? target;
    public List<Sprite> spriteList = [];

    /// <summary>Seconds that each sprite shows.</summary>
    public float intervalTime = 0.1f;

    private int spriteIndex;
    private float elaspeTime;

    public void StartAnimation(UISpriteAnimationData data)
    {
        spriteList.Clear();
        spriteList.AddRange(data.spriteList);
        intervalTime = data.intervalTime;
        Enabled = true;
        elaspeTime = 0;
        // Forced, because index 0 may already be current while the list behind it is new.
        SetSprite(0, force: true);
    }

    public void SetSprite(int index, bool force)
    {
        if (spriteIndex == index && !force) return;
        spriteIndex = index;
        if (target && index >= 0 && index < spriteList.Count) target.Sprite = spriteList[index];
    }

    public void NextSprite() => SetSprite(spriteIndex + 1 < spriteList.Count ? spriteIndex + 1 : 0, force: false);

    protected override void OnCreated()
    {
        if (target == null) target = GetComponent<Image>();
        if (target == null || spriteList.Count == 0) Enabled = false;
    }

    protected override void OnEnabled() => SetSprite(0, force: true);

    protected override void OnFrame()
    {
        elaspeTime += Clock.Delta;
        if (elaspeTime < intervalTime) return;
        // Drops the excess, so a long frame still moves on by one sprite only.
        elaspeTime = 0;
        NextSprite();
    }
}
