using DB.game.ranking;

namespace Game;

/// <summary>The best of the honor battles.</summary>
public partial class UIPVPHonorTopRank : UIPopup
{
    public void Init(List<t_pvp_honor_ranking> listTopPVPCharacterList, List<t_pvp_honor_ranking> listPrevSeasonTopPVPCharacterList, CharacterUid character_uid) => Unbuilt.Tell();
}
