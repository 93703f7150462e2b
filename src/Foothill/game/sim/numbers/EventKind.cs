namespace form;

/// <summary>The kinds of queued events (EventMode), with what their two arguments say. Saved: the numbers stay.</summary>
public static class EventKind
{
    public const short None              = 0;   // a free slot
    public const short ExamResult        = 2;   // the term
    public const short TransferStudent   = 3;   // the school year, from 0
    public const short TermEnd           = 4;   // the break, from 0
    public const short ResearchDone      = 5;
    public const short Tutorial          = 6;   // a HelpTalkId; a person
    public const short Newspaper         = 7;   // an ArticleId; a person or a career
    public const short StrayDog          = 8;   // 0; 0 it comes, 1 it has reached its student
    public const short Graduation        = 9;
    public const short EntranceCeremony  = 10;
    public const short CareerExam        = 11;
    public const short DeputyHeadTalk    = 12;  // the talk; its subject
    public const short PersonTalk        = 13;  // the talk; a person or a resident
    public const short SizeUp            = 14;
    public const short GameEnd           = 15;
    public const short TripReturn        = 16;
    public const short Subsidy           = 17;  // the EventFlag of the subsidy or the debt
    public const short FacilityLevelUp   = 18;  // the slot of the type
    public const short SchoolEvent       = 19;  // 0 the season opens, 1 the day has come
    public const short Invitation        = 20;  // the offer; the student
}
