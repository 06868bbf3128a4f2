/*
 * Looks up texts in the current language from two sources. Texts named by a BrevonetLangKey are
 * built in: OtherLanguages is asked first, then LangList, with English as the last resort. Texts
 * named by a string id come from the table "gflanguageconfig", which ReadRows loads into a
 * dictionary; an id without a row is returned as it is. The built-in arrays are indexed by enum
 * values, so their order and length must follow BrevonetLangKey, and the columns of LangList must
 * follow the start of ELangType.
 */
using Diorama;
using Diorama.Content;

namespace Brevonet;

/// <summary>The framework's own texts. They work without the game's tables.</summary>
public static class BrevonetLang
{
    // In the order of BrevonetLangKey; simplified Chinese, traditional Chinese, English, Japanese, Korean.
    private static readonly string[][] LangList =
    [
        ["广告尚未准备好", "廣告尚未準備好", "The ad is not ready", "広告はまだ用意されていない", "광고가 현재 준비 중입니다"],
        ["抵制不良游戏,拒绝盗版游戏.注意自我保护,谨防受骗上当.适度游戏益脑,沉迷游戏伤身.合理安排时间,享受健康生活。", "", "", "", ""],
        ["购买失败", "購買失敗", "BuyFailed", "購入できませんでした", "구매하지 못했어요"],
        ["有未完成的订单，是否继续未完成的订单？", "有未完成的訂單，是否繼續未完成的訂單？", "Unfinished order exists.Continue?", "未完成なオーダーがいます、続きますか？", "미완성 오더가 존재합니다.계속할까요?"],
        ["确认", "確認", "Yes", "はい", "예"],
        ["取消", "取消", "No", "いいえ", "아니요"],
        ["恢复成功", "恢復成功", "Successful recovery", "成功した回復", "성공적인 복구"],
        ["支付成功", "支付成功", "payment successful", "支払い完了", "결제 성공"],
        ["                   订单处理中", "                   訂單處理中", "                Order processing", "                   注文処理", "                   주문 처리"],
        ["你喜欢我们的游戏吗？", "你喜歡我們的遊戲嗎？", "Yo~Baby~Do you like our game?", "このゲームがお好きですか？", "게임을 좋아하나요?"],
        ["不喜欢，去吐槽！", "不喜歡，給些建議", "No,I want to complain", "いいえ、ツッコミへ！", "아니요, 피드백!"],
        ["再玩一会", "再玩一會", "Review later", "もっと遊びに行く", "계속하기"],
        ["喜欢，去鼓励一下 :)", "喜歡，給點鼓勵 :)", "Yes,let's give you a big hand!", "いいね！良い評価を付ける", "좋아요, 평가하기 :)"],
        ["重新连接", "重新連接", "Reconnect", "再接続", "다시 연결"],
        ["继续购买", "繼續購買", "KeepBuying", "買い続ける", "계속 구매"],
        ["去登陆", "去登陸", "To log in", "ログインします", "로그인하기"],
        ["          网络不佳，请检查网络", "          網絡不佳，請檢查網絡", "The network is poor, please check the network", "ネットワークが貧弱です。ネットワークを確認してください", "네트워크 상태가 좋지 않습니다. 네트워크를 확인하십시오."],
        ["建议登陆账号后再进行购买，购买记录保存至服务器不再丢失", "建議登陸賬號後再進行購買，購買記錄保存至服務器不再丟失", "It is recommended to make a purchase after logging in to the account. The purchase record is saved to the server and will not be lost", "アカウントにログインしてから購入することをお勧めします。購入記録はサーバーに保存され、失われることはありません。", "계정에 로그인 후 구매를 권장합니다. 구매 내역은 서버에 저장되며 분실되지 않습니다."],
    ];

    // The other languages, also in the order of BrevonetLangKey. The health notice is for China only.
    private static readonly Dictionary<ELangType, string[]> OtherLanguages = new()
    {
        [ELangType.RU] =
        [
            "Видео ещё не готово", "", "Покупка не удалась", "Есть незавершённый заказ. Продолжить?", "Да", "Нет", "Покупки восстановлены", "Оплата прошла",
            "Заказ обрабатывается", "Вам нравится игра?", "Нет, есть что улучшить", "Позже", "Да, поставлю оценку!", "Подключиться снова", "Продолжить покупку", "Войти",
            "Нет связи. Проверьте подключение к сети", "Советуем войти в аккаунт перед покупкой: тогда она сохранится на сервере и не потеряется",
        ],
        [ELangType.SP] =
        [
            "El vídeo aún no está listo", "", "La compra ha fallado", "Hay un pedido sin terminar. ¿Continuar?", "Sí", "No", "Compras restauradas", "Pago completado",
            "Procesando el pedido", "¿Te gusta el juego?", "No, tengo una queja", "Más tarde", "¡Sí, voy a puntuarlo!", "Reconectar", "Seguir comprando", "Iniciar sesión",
            "La conexión falla. Comprueba la red", "Inicia sesión antes de comprar: así la compra queda guardada en el servidor y no se pierde",
        ],
        [ELangType.Fr] =
        [
            "La vidéo n’est pas encore prête", "", "L’achat a échoué", "Une commande est en attente. Continuer ?", "Oui", "Non", "Achats restaurés", "Paiement effectué",
            "Commande en cours", "Tu aimes le jeu ?", "Non, j’ai une remarque", "Plus tard", "Oui, je lui mets une note !", "Se reconnecter", "Continuer l’achat", "Se connecter",
            "La connexion est mauvaise. Vérifie le réseau", "Connecte-toi avant d’acheter : l’achat est alors gardé sur le serveur et ne se perd pas",
        ],
        [ELangType.Po] =
        [
            "O vídeo ainda não está pronto", "", "A compra falhou", "Há um pedido em aberto. Continuar?", "Sim", "Não", "Compras restauradas", "Pagamento concluído",
            "Processando o pedido", "Você gosta do jogo?", "Não, tenho uma crítica", "Mais tarde", "Sim, vou dar uma nota!", "Reconectar", "Continuar a compra", "Entrar",
            "A conexão está ruim. Verifique a rede", "Entre na sua conta antes de comprar: assim a compra fica salva no servidor e não se perde",
        ],
        [ELangType.Ge] =
        [
            "Das Video ist noch nicht bereit", "", "Der Kauf hat nicht geklappt", "Eine Bestellung ist noch offen. Fortsetzen?", "Ja", "Nein", "Käufe wiederhergestellt", "Bezahlt",
            "Bestellung wird bearbeitet", "Gefällt dir das Spiel?", "Nein, ich habe Kritik", "Später", "Ja, ich gebe Sterne!", "Neu verbinden", "Weiter einkaufen", "Anmelden",
            "Die Verbindung ist schlecht. Prüf dein Netzwerk", "Melde dich vor dem Kauf an: Dann ist er auf dem Server gespeichert und geht nicht verloren",
        ],
        [ELangType.It] =
        [
            "Il video non è ancora pronto", "", "L’acquisto non è riuscito", "C’è un ordine in sospeso. Continuare?", "Sì", "No", "Acquisti ripristinati", "Pagamento completato",
            "Ordine in corso", "Ti piace il gioco?", "No, ho una critica", "Più tardi", "Sì, gli do un voto!", "Riconnetti", "Continua l’acquisto", "Accedi",
            "La connessione è scarsa. Controlla la rete", "Accedi prima di acquistare: così l’acquisto resta salvato sul server e non va perso",
        ],
        [ELangType.Ma] =
        [
            "Video belum sedia", "", "Pembelian gagal", "Ada pesanan yang belum selesai. Teruskan?", "Ya", "Tidak", "Pembelian dipulihkan", "Bayaran berjaya",
            "Pesanan sedang diproses", "Anda suka permainan ini?", "Tidak, saya ada teguran", "Nanti", "Ya, saya mahu beri bintang!", "Sambung semula", "Teruskan membeli", "Log masuk",
            "Rangkaian lemah. Sila semak sambungan", "Log masuk sebelum membeli: pembelian akan disimpan di pelayan dan tidak hilang",
        ],
    };

    /// <summary>
    /// ReadRows supplies the value, so the string lookups work on a dictionary and don't parse the
    /// table each time.
    /// </summary>
    private static readonly PerSession<Dictionary<string, GFLanguageConfig>> Rows = new(ReadRows);

    /// <summary>
    /// Gives a built-in text. The result can be empty: AntiAddictionTips has a text only in
    /// simplified Chinese.
    /// </summary>
    public static string Get(BrevonetLangKey key)
    {
        // A number cast to the enum without being a member would otherwise run past the arrays.
        if (!Enum.IsDefined(key))
            return "";
        var language = LangModule.LangTypeStatic;
        // Has to come before LangList, because these languages have no column there and would end
        // up in English.
        if (OtherLanguages.TryGetValue(language, out var others))
            return others[(int)key];
        // One row per key; for example, True is 4 and picks the row with "Yes".
        var texts = LangList[(int)key];
        // LangList has five columns. ZH_TW is 1 and picks the second one; PL is 16, beyond the
        // last column, and so picks EN, column 2.
        return texts[(int)language < texts.Length ? (int)language : (int)ELangType.EN];
    }

    /// <summary>
    /// The table writes a line break as a backslash and an n, which become a real one here. The
    /// overload with a language leaves them as they are.
    /// </summary>
    public static string Get(string? id) => Get(id, LangModule.LangTypeStatic).Replace("\\n", "\n");

    /// <summary>
    /// Null gives empty text and an unknown id gives the id itself, so a gap in the table shows up
    /// as its key. If the row exists but lacks the language, the indexer of GFLanguageConfig falls
    /// back to English and then to the id.
    /// </summary>
    public static string Get(string? id, ELangType language) => id is null ? "" : Rows.Value.GetValueOrDefault(id)?[language] ?? id;

    /// <summary>
    /// Builds the dictionary from the table. Without the file it logs an error and returns an empty
    /// dictionary, so each id then stands for its own text.
    /// </summary>
    private static Dictionary<string, GFLanguageConfig> ReadRows()
    {
        var rows = new Dictionary<string, GFLanguageConfig>();
        // The rows go into a dictionary made beforehand, because the reading runs inside a guarded
        // callback.
        if (Assets.Now<TextFile>("data/config/gflanguageconfig") is { } file)
            Guard.Run(() => Read(file.Text, rows), "GFLanguageConfig");
        else
            CLog.Error("GFLanguageConfig配置文件不存在");
        return rows;
    }

    /// <summary>
    /// Adds the rows by id. Of two rows with the same id the first one counts, and the second is
    /// only logged.
    /// </summary>
    private static void Read(string text, Dictionary<string, GFLanguageConfig> rows)
    {
        foreach (var row in RowReader.Read<List<GFLanguageConfig>>(text.AsMemory()))
            if (!rows.TryAdd(row.id, row))
                CLog.Error($"表[GFLanguageConfig]中有相同键({row.id})");
    }
}
