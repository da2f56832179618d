/*
 * Shows one row of the duel ladder: texts, frames and icons at once, the picture when the rig
 * delivers it. InitPortrait wires the buttons and stores the challenge callback; SetPortrait then
 * fills the place, again for each new row, and starts Draw. Since a picture can arrive after the
 * row has changed, Draw's callback compares its own row with Data before showing anything. The rig
 * and the picture belong to the portrait, which destroys both.
 */
using System.Numerics;
using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Somebody on the duel's ladder, as he looks. Whoever is near enough can be challenged.</summary>
public sealed partial class UICrimsonBattlePortrait : UIComponent
{
    [Authored] private RawImage linkImagePortrait = null!;
    [Authored] private SceneObject linkLoadingWaitingImage = null!;
    [Authored] private Graphic linkPortraitBackColor = null!;
    [Authored] private Image linkJobIcon = null!;

    /// <summary>For the first places.</summary>
    [Authored] private Image linkRankingRanker = null!;
    [Authored] private Image linkGradeFrame = null!;
    [Authored] private TextGraphic linkRankingText = null!;
    [Authored] private TextGraphic linkNickName = null!;
    [Authored] private TextGraphic linkLevel = null!;
    [Authored] private TextGraphic linkBattlePower = null!;
    [Authored] private Button linkQuestionButton = null!;
    [Authored] private Button linkChallengeButton = null!;
    [Authored] private SceneObject linkPlayer = null!;
    [Authored] private SceneObject linkDisableImage = null!;

    /// <summary>By rank, the best first; the last one is everybody else's.</summary>
    [Authored] private Color[] rankingColors = null!;
    [Authored] private Sprite[] rankingSprite = null!;

    /// <inheritdoc cref="rankingColors"/>
    [Authored] private Sprite[] _gradeFrames = null!;
    [Authored] private PortraitRig portraitActorPrefab = null!;

    /// <summary>Where this portrait's rig stands in the world.</summary>
    [Authored] private Vector3 actorObjectPosition;

    /// <summary>
    /// Copied from the prefab at the first drawing, then reused for later rows.
    /// </summary>
    private PortraitRig? portraitActor;
    private Texture? _picture;
    private Action<CharacterUid>? onChallenge;

    /// <summary>None for an empty place.</summary>
    public CommanderRankingPVPData? Data { get; private set; }

    /// <summary>
    /// False while a picture is awaited, true at once if the rig's Draw returns false. A picture
    /// that comes too late for its row leaves it unchanged.
    /// </summary>
    public bool LoadingCompleted { get; private set; }

    public void InitPortrait(Action<CharacterUid> actionChallenge)
    {
        onChallenge = actionChallenge;
        linkChallengeButton.OnClick.Set(() =>
        {
            // Data is read at the press, so the button needs no new wiring when the row changes.
            if (Data?.pvpRanking is { } row) onChallenge?.Invoke(row.character_uid);
        });
        linkQuestionButton.OnClick.Set(OnQuestion);
        linkDisableImage.SetActive(false);
    }

    public void SetPortrait(CommanderRankingPVPData? initCommanderData, bool isPlayer, bool isChallenge)
    {
        Data = initCommanderData;
        // An empty place is only hidden: its old texts and picture stay until the next row, and a
        // picture still awaited will be discarded.
        Owner.SetActive(Data is not null);
        if (Data?.pvpRanking is not { } row) return;
        linkNickName.Text = Markup.Plain(row.name);
        linkLevel.SetText(150020, row.character_level);
        linkRankingText.Text = UIPVPCrimsonBattleScene.GetRankText(row.rank);
        linkBattlePower.Text = $"{Data.battlePower:n0}";
        linkPortraitBackColor.Color = OfRank(rankingColors, row.rank);
        linkGradeFrame.Sprite = OfRank(_gradeFrames, row.rank);
        // Ranks beyond the sprites get none instead of the last one: with three sprites, rank 4
        // asks for index 3 and yields null.
        linkRankingRanker.ShowSprite(rankingSprite.ElementAtOrDefault(row.rank - 1));
        linkJobIcon.ShowSprite(Global.GameManager.IngameSetting.GetClassMarkSprite(row.class_type, isBig: false));
        linkPlayer.SetActive(isPlayer);
        linkChallengeButton.Show(isChallenge);
        linkQuestionButton.Show(!isPlayer);
        Draw(Data);
    }

    public void SetEnable(bool isEnable) => linkDisableImage.SetActive(!isEnable);

    protected override void OnDestroyed()
    {
        if (portraitActor) EngineObject.Destroy(portraitActor.Owner);
        ForgetPicture();
    }

    /// <summary>
    /// With four looks, rank 2 takes index 1, and rank 9 gives 8, which is clamped to 3. An empty
    /// array makes Clamp throw.
    /// </summary>
    private static T OfRank<T>(T[] looks, int rank) => looks[Math.Clamp(rank - 1, 0, looks.Length - 1)];

    private void OnQuestion()
    {
        if (Data?.pvpRanking is { } row) UIPVPCrimsonBattleScene.OpenProfile(row.character_uid, row.guild_name, row.guild_mark);
    }

    private void Draw(CommanderRankingPVPData shown)
    {
        ForgetPicture();
        linkLoadingWaitingImage.SetActive(true);
        if (portraitActor == null)
        {
            portraitActor = portraitActorPrefab.Copy();
            portraitActor.Transform.Position = actorObjectPosition;
        }
        // Pages can be turned when everybody is there, or cannot be drawn.
        LoadingCompleted = !portraitActor.Draw(new CharacterAppearanceInfo(shown.pvpRanking!.class_type, shown.equipmentList ?? [], shown.costumeList, shown.customizing), picture =>
        {
            // Nothing else here holds a picture that is refused, so it must be destroyed before
            // leaving.
            if (!this || Data != shown)
            {
                EngineObject.Destroy(picture);
                return;
            }
            // When the same row is drawn twice, both pictures pass the check above; the earlier
            // one is released here.
            ForgetPicture();
            linkImagePortrait.Texture = _picture = picture;
            linkImagePortrait.Show(true);
            linkLoadingWaitingImage.SetActive(false);
            LoadingCompleted = true;
        });
    }

    private void ForgetPicture()
    {
        // At destruction the image may be gone already, yet the texture must still be released.
        if (linkImagePortrait)
        {
            linkImagePortrait.Show(false);
            linkImagePortrait.Texture = null;
        }
        if (_picture) EngineObject.Destroy(_picture);
        _picture = null;
    }
}
