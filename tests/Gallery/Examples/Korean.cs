/*
 * Swaps the English texts of a finished example for Korean ones. The pairs are kept as one block
 * of text, which is split into a dictionary once, before its first use. Translate then walks the
 * texts below a root and replaces those that have an entry. It has to run after the lists are
 * filled, because texts written later would stay English.
 */
using Engine.UI;

namespace Gallery.Examples;

/// <summary>The texts of the examples in Korean, to see that they fit.</summary>
internal static class Korean
{
    /// <summary>
    /// One pair to a line: the English text, an equals sign with a space on both sides, and the
    /// Korean text. The key must equal the whole text on the screen, with its case, punctuation and
    /// markup, so "2 / 5 today" is translated while "3 / 5 today" would need a line of its own. An
    /// equals sign without spaces, as in &lt;color=gold&gt;, does not split the line. A text that
    /// contains the separator itself cannot be written here, because what follows a second
    /// separator is dropped.
    /// </summary>
    private const string Words = """
        Bag = 가방
        Equipment = 장비
        Supplies = 소비 아이템
        Materials = 재료
        Places in use = 사용 중인 칸
        Sort = 정렬
        Sell = 판매
        Shop = 상점
        Offers = 추천 상품
        Costumes = 의상
        Pearls = 진주
        This week's offers = 이번 주 추천 상품
        Free = 무료
        New = 신규
        Basket of potions = 물약 바구니
        Storm glass of the eastern pier = 동쪽 부두의 폭풍 유리
        Growth package = 성장 지원 패키지
        Ferry ticket = 나룻배 승선권
        Harbour breakfast = 항구의 아침 식사
        Lamp of the watch = 야경꾼의 등불
        Bag of gold = 골드 주머니
        Festive clothes = 축제 의상
        2 / 5 today = 오늘 2 / 5회
        1 / 1 today = 오늘 1 / 1회
        1 / 1 this week = 이번 주 1 / 1회
        Mail = 우편함
        Received = 받은 우편
        Write = 우편 쓰기
        Sent = 보낸 우편
        Claim = 받기
        Delete read letters = 읽은 우편 모두 삭제
        Claim everything = 모두 받기
        The harbour master thanks you = 항만장이 감사의 뜻을 전합니다
        You were away while the tide turned, and this is what it left on the quay for you = 자리를 비우신 동안 물때가 바뀌어 부두에 남겨진 선물을 보내 드립니다
        Sold at the market = 거래소 판매 완료
        Welcome to the guild = 길드 가입을 환영합니다
        A lamp for the night = 밤을 위한 등불
        Reward of the season = 시즌 보상
        Lanternreach = 랜턴리치
        Market = 거래소
        23 h = 23시간
        6 days = 6일
        Ranking = 랭킹
        Battle power = 전투력
        Honour Battle = 명예 대전
        Guilds = 길드
        Search = 검색
        Join = 가입 신청
        Found a guild = 길드 창설
        Level = 레벨
        Wren = 굴뚝새
        Maud Tallow = 모드 탤로
        Kestrel of the Eastern Pier = 동쪽부두의황조롱이
        Juniper = 노간주나무
        Lantern = 등불지기
        Saltmarsh = 소금늪
        Night Watch = 야경단
        The Tollkeepers = 통행료 징수원
        Keepers of the Eastern Lighthouse = 동쪽 등대를 지키는 사람들
        Salt and Rope = 소금과 밧줄
        Ferrymen = 뱃사공
        Wick and Oil = 심지와 기름
        Harbour Bells = 항구의 종
        Last Lamp = 마지막 등불
        Everybody is welcome = 누구나 환영합니다
        We light the lamps of the whole coast every evening, and whoever carries oil is welcome = 저녁마다 온 해안의 등불을 밝힙니다. 기름을 나를 수 있다면 누구든 환영합니다
        Anselm = 안젤름
        Attack = 공격력
        Bert = 버트
        Bert: Ready. = 버트: 준비됐어요.
        Blade of the Eastern Lighthouse = 동쪽 등대지기의 빛나는 장검
        Body: they burn until <color=gold>dawn</color>, whatever the wind says, and nobody has ever seen one go out. = 본문: 바람이 아무리 불어도 <color=gold>새벽</color>까지 타오르며, 꺼지는 것을 본 사람은 아무도 없습니다.
        Caption: last lit by the harbour watch, 3 minutes ago = 설명: 3분 전에 항구 야경꾼이 불을 밝혔습니다
        Challenges = 도전
        Chat = 채팅
        Closed = 점검 중
        Critical hits = 치명타
        Damage = 피해량
        Damage to bosses = 보스 몬스터 추가 피해
        Damage to ordinary monsters = 일반 몬스터 추가 피해
        Cancel = 취소
        OK = 확인
        Delete = 삭제
        Delete the lamp of the watch?<br>Nobody can bring it back. = 야경꾼의 등불을 삭제할까요?<br>삭제한 아이템은 되돌릴 수 없습니다.
        Don't ask again = 다시 묻지 않기
        Dismantle everything that is not worn = 착용하지 않은 장비 모두 분해
        Enter = 입장
        Entries = 입장 횟수
        Errands after Dark = 밤 심부름
        Event = 이벤트
        Find a guild = 길드 찾기
        Floor by floor up to the light. Who falls begins where he fell. = 한 층씩 빛을 향해 오르세요. 쓰러지면 그 층에서 다시 시작합니다.
        Forge = 대장간
        Forged on the eastern pier. Whoever carries it pays no toll, and nobody has dared to ask why. = 동쪽 부두에서 벼려 낸 검입니다. 이 검을 든 사람은 통행료를 내지 않으며, 아무도 그 까닭을 묻지 못했습니다.
        Gold = 골드
        Guild = 길드
        Harbour = 항구
        Heading: the lamps along the quay = 제목: 부두를 따라 늘어선 등불
        Healing potion = 생명력 물약
        Kestrel of the Eastern Pier: Do you still sell that storm glass? = 동쪽부두의황조롱이: 그 폭풍 유리 아직 팔고 있나요?
        Leave = 나가기
        Light the quay at dusk = 해 질 녘에 부두의 등불 켜기
        Maud Tallow: The lamps of the northern wall need oil before the storm, and I have only two hands. = 모드 탤로: 폭풍이 오기 전에 북쪽 성벽 등불에 기름을 채워야 하는데 손이 두 개뿐이네요.
        Needs level 34 = 필요 레벨 34
        News = 공지
        Next floor = 다음 층
        Nothing here yet = 아직 아무것도 없습니다
        Opens at level 40. = 40레벨에 열립니다.
        Options = 옵션
        Party = 파티
        Red gem of the third cut = 세 번 깎은 붉은 보석
        Set sail = 출항하기
        Slots = 아이템 칸
        Small: for details, and wherever there is little room for many words. It wraps, too. = 작은 글: 자세한 설명이나 자리가 좁은 곳에 씁니다. 줄도 바뀝니다.
        Sockets = 소켓
        Stay a little = 조금 더 머물기
        The tide turns in ten minutes. = 10분 뒤에 물때가 바뀝니다.
        This could not be loaded. = 불러오지 못했습니다.
        Time = 시간
        Tollkeeper's Sword = 통행료 징수원의 검
        Tower of the Last Lamp = 마지막 등불의 탑
        Try again = 다시 시도
        Victory = 승리
        Wear = 착용
        Weapon of Varnoth = 바르노스 전용 무기
        Whisper = 귓속말
        Wren: Who comes to the salt flats? = 굴뚝새: 소금 갯벌에 같이 가실 분?
        Write here = 여기에 입력하세요
        Zone = 지역
        """;

    /// <summary>
    /// The line "Free = 무료" is split into two parts, the first becoming the key and the second the
    /// value. A blank line or one without the separator has no second part and throws, and so does
    /// an English text that is listed twice. As this runs in the static initialiser, one bad line
    /// makes the whole class unusable, not just that word.
    /// </summary>
    private static readonly Dictionary<string, string> s_words = Words.Split('\n').Select(line => line.Split(" = ")).ToDictionary(pair => pair[0], pair => pair[1]);

    /// <summary>
    /// Changes the texts in place and keeps no record of the English ones. A second run would look
    /// up the Korean texts, find no entries and leave them as they are.
    /// </summary>
    public static void Translate(Rect root)
    {
        // Hidden texts are included, so that whatever is shown later is translated as well. A text
        // without an entry is its own default: a price such as 1,200 or an enchantment such as +2
        // stays as it stands.
        foreach (var text in root.Owner.GetComponentsInChildren<TextGraphic>(includeInactive: true)) text.Text = s_words.GetValueOrDefault(text.Text, text.Text);
    }
}
